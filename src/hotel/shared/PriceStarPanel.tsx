/*
 * Lets the user narrow hotels by one price band and several star levels. The choices live in the
 * `PriceStars` that is passed in, and a tap changes it at once; the confirm button only tells the
 * page through `onConfirm`.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Chips } from '../../components/forms/Chips';
import { room } from '../../components/kit/theme';
import { priceBands, starLevels, type PriceStars } from './PriceStars';

/**
 * Bands are known by their title, which `isBand` and `chooseBand` compare, so the title serves as
 * value too. Stars go by code, where the empty one means any.
 */
const bands = priceBands.map(({ title }) => ({ value: title, name: title }));
const stars = starLevels.map(({ code, title }) => ({ value: code, name: title }));

type Props = { filter: PriceStars; onClear?: () => void; onBand?: (title: string) => void; onConfirm: () => void };

/**
 * The defaults hand over methods of `filter` as bare functions, so these must be bound to their
 * instance. An `onBand` or `onClear` from outside replaces the default: it has to change the
 * filter itself, or the chips stay as they were.
 */
export const PriceStarPanel = observer(function PriceStarPanel({
  filter,
  onClear = filter.clear,
  onBand = filter.chooseBand,
  onConfirm,
}: Props) {
  const head = (title: string, note: string) => (
    <AppText size="body" bold accessibilityRole="header">
      {`${title} `}
      <AppText size="note" tone="hint">
        {note}
      </AppText>
    </AppText>
  );
  return (
    <View style={styles.panel}>
      {head('价格', '(单选)')}
      <Chips columns={3} options={bands} isChosen={filter.isBand} onPress={onBand} />
      {head('星级', '(可多选)')}
      <Chips columns={3} options={stars} isChosen={filter.isStar} onPress={filter.toggleStar} />
      <View style={styles.buttons}>
        <PrimaryButton kind="quiet" title="清空选择" style={styles.button} onPress={onClear} />
        <PrimaryButton title="确定" style={styles.button} onPress={onConfirm} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { padding: room.l, gap: room.m },
  buttons: { flexDirection: 'row', gap: room.m, marginTop: room.s },
  button: { flex: 1 },
});
