/*
 * Draws the sku sheet of activity goods: the shared frame with pictures, price and specs, and one
 * button for the sheet's action. Prices come from the fixed `input`, while sku and quantity come
 * from the live `choice`. Presses go straight to the choice or the model, which decide what
 * happens.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import type { ActivitySpecModel } from './ActivitySpecModel';
import { SheetPrice } from './SheetPrice';
import { SpecSheetFrame } from './SpecSheetFrame';

export const ActivitySpecModal = observer(function ActivitySpecModal({ model }: { model: ActivitySpecModel }) {
  const { choice, bargaining, input } = model;
  const { priceName, price, wasName, was, images } = input;
  // The sign is put only before a figure above zero: '12.5' becomes '¥12.5'. An empty text counts
  // as 0 and words as NaN, so both stay without it.
  const sign = Number(was) > 0 ? '¥' : '';
  return (
    <SpecSheetFrame
      choice={choice}
      picture={images[0]}
      album={images}
      head={<SheetPrice name={priceName} amount={price} struck={wasName + sign + was} />}
      skuId={choice.skuId}
      // Its page knows the price of one sku only; the till says that of another.
      isStale={choice.skuId !== input.skuId}
      busy={bargaining.busy}
      onPress={choice.press}
      onClose={model.close}
    >
      <Touch style={styles.button} onPress={model.act}>
        <AppText style={styles.title}>{model.title}</AppText>
      </Touch>
    </SpecSheetFrame>
  );
});

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 46,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.buy,
  },
  title: { ...type.body, lineHeight: 18, fontWeight: '600', textAlign: 'center', color: color.white },
});
