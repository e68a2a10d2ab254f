import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseHeader } from '../bars/CloseHeader';
import { color } from '../kit/theme';
import { BottomSheet } from '../overlay/Sheet';
import { Wheel, wheelHeight, wheelRow } from './Wheel';

type Columns = readonly (readonly string[])[];

type Props = {
  visible: boolean;
  title?: string;
  /** A function where one column decides what another one has, as a month its days. */
  columns: Columns | ((picked: readonly number[]) => Columns);
  /** What the wheels stand on when the sheet opens; first entries by default. */
  selected?: readonly number[];
  /** A column was turned; the columns after it start again at their first entry. */
  onChange?: (column: number, index: number) => void;
  onConfirm: (selected: number[]) => void;
  confirmTitle?: string;
  onClose: () => void;
};

/** Choosing by wheels, such as a date or a place. Nothing is chosen until it is confirmed. */
export function WheelSheet({ visible, onClose, ...wheels }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <Wheels {...wheels} onClose={onClose} />
    </BottomSheet>
  );
}

function Wheels({
  title,
  columns: given,
  selected = [],
  onChange,
  onConfirm,
  confirmTitle = '确定',
  onClose,
}: Omit<Props, 'visible'>) {
  const [picked, setPicked] = useState(selected);
  const columns = typeof given === 'function' ? given(picked) : given;
  const standing = columns.map((options, column) => Math.max(Math.min(picked[column] ?? 0, options.length - 1), 0));

  const turn = (column: number, index: number) => {
    const dependent = onChange !== undefined;
    setPicked(standing.map((old, place) => (place === column ? index : place > column && dependent ? 0 : old)));
    onChange?.(column, index);
  };
  return (
    <View>
      <CloseHeader title={title} onClose={onClose} confirm={{ title: confirmTitle, onPress: () => onConfirm(standing) }} />
      <View style={styles.wheels}>
        <View style={styles.middle} pointerEvents="none" />
        {columns.map((options, column) => (
          <Wheel key={column} options={options} index={standing[column] ?? 0} onTurn={(index) => turn(column, index)} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  wheels: { height: wheelHeight, flexDirection: 'row', paddingHorizontal: 12, marginBottom: 12 },
  middle: {
    position: 'absolute',
    left: 12,
    right: 12,
    top: (wheelHeight - wheelRow) / 2,
    height: wheelRow,
    borderRadius: 8,
    backgroundColor: color.page,
  },
});
