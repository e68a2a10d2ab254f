/*
 * Shows a row of wheels whose state lives in one AreaWheels model. A turn goes from a wheel into
 * the model, which works out new columns and reports the names; as an observer, the component then
 * renders again with them.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLatest } from '../../core/screen/useLatest';
import { Wheel, wheelHeight, wheelRow } from '../forms/Wheel';
import { color } from '../kit/theme';
import { AreaWheels, type AreaReport, type RegionTable } from './AreaWheels';

type Props = { style?: StyleProp<ViewStyle>; onChangeArea: AreaReport };

/** Province, city and area on three wheels, from the app's own table of places. */
export const AreaWheelPicker = observer(function AreaWheelPicker({ style, onChangeArea }: Props) {
  // The model is built once and keeps its first report function, so that function looks up the
  // newest onChangeArea at each call.
  const latest = useLatest(onChangeArea);
  const [wheels] = useState(
    () => new AreaWheels(require('./regionTable.json') as RegionTable, (...report) => latest.current(...report)),
  );
  return (
    <View style={[styles.picker, style]}>
      <View style={styles.band} pointerEvents="none" />
      {wheels.columns.map((names, wheel) => (
        <View key={wheel} style={{ flex: wheel === 0 ? 0.9 : 1, height: wheelHeight }}>
          <Wheel options={names} index={wheels.turned[wheel] ?? 0} onTurn={(index) => wheels.turn(wheel, index)} />
        </View>
      ))}
    </View>
  );
});

/**
 * The band's top centres one row in the 225 high picker, so the two uses of that height must
 * change together.
 */
const styles = StyleSheet.create({
  picker: { height: 225, flexDirection: 'row', alignItems: 'center' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: (225 - wheelRow) / 2,
    height: wheelRow,
    backgroundColor: color.page,
  },
});
