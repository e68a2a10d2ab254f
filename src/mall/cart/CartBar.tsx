import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import type { CartModel } from './CartModel';
import { CheckBox } from '../../components/forms/CheckMark';

/** Always in reach: the choice of all, their total, and what to do with them. */
export const CartBar = observer(function CartBar({ model }: { model: CartModel }) {
  const { bottom } = useSafeAreaInsets();
  return (
    // The tab bar keeps the tab's own cart off the screen's edge.
    <View style={[styles.bar, { paddingBottom: model.hideBack ? 0 : bottom }]}>
      <View style={styles.row}>
        <CheckBox checked={model.isSelectedAll} label="全选" onPress={model.onSelectedAllTap} />
        <Touch accessible={false} onPress={model.onSelectedAllTap}>
          <AppText style={styles.all}>全选</AppText>
        </Touch>
        {model.isShowBalance ? (
          <>
            <AppText style={styles.total}>
              共计:
              <AppText style={styles.sign}>
                ￥<AppText style={styles.sum}>{model.totalPrice}</AppText>
              </AppText>
            </AppText>
            <PrimaryButton title="结算" style={styles.button} onPress={model.shopPay} />
          </>
        ) : (
          <>
            <View style={styles.total} />
            <PrimaryButton kind="second" title="删除" style={styles.button} onPress={() => void model.onDelateTap()} />
          </>
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { backgroundColor: color.card, boxShadow: '0 -1px 8px rgba(0,0,0,0.05)' },
  row: { height: 56, paddingLeft: 12, paddingRight: 12, flexDirection: 'row', alignItems: 'center' },
  all: { fontSize: 14, color: color.text },
  total: { flex: 1, marginHorizontal: 10, textAlign: 'right', fontSize: 13, color: color.text },
  sign: { fontSize: 13, fontWeight: '600', color: color.accentText },
  sum: { fontSize: 20, fontWeight: '700' },
  button: { width: 100, height: 40, borderRadius: 20 },
});
