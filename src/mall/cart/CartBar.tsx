import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { CheckMark } from '../../components/forms/CheckMark';
import type { CartModel } from './CartModel';

/** Always in reach: the choice of all, their total, and what to do with them. */
export const CartBar = observer(function CartBar({ model }: { model: CartModel }) {
  return (
    // The tab bar keeps the tab's own cart off the screen's edge.
    <PageFoot inTab={model.hideBack}>
      <Touch accessibilityRole="checkbox" aria-checked={model.areAllMarked} style={styles.all} onPress={model.toggleAll}>
        <CheckMark checked={model.areAllMarked} />
        <AppText size="note">全选</AppText>
      </Touch>
      <View style={styles.total}>
        {model.isEditing ? null : (
          <>
            <AppText size="note">共计:</AppText>
            <Price amount={model.totalPrice} />
          </>
        )}
      </View>
      {model.isEditing ? (
        <PrimaryButton kind="second" title="删除" style={styles.button} onPress={() => void model.remove()} />
      ) : (
        <PrimaryButton title="结算" style={styles.button} onPress={model.settle} />
      )}
    </PageFoot>
  );
});

const styles = StyleSheet.create({
  all: { height: 44, marginLeft: -8, paddingLeft: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  total: { flex: 1, flexDirection: 'row', alignItems: 'baseline', justifyContent: 'flex-end', gap: 4 },
  button: { minWidth: 96, paddingHorizontal: 16 },
});
