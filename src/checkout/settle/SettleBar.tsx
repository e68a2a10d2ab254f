import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import type { SettleModel } from './SettleModel';
import type { SettlePreview } from './settlePreview';

/** The amount and the one thing to do, always in reach. */
export const SettleBar = observer(function SettleBar({ model, preview }: { model: SettleModel; preview: SettlePreview }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <View style={styles.row}>
        <View style={styles.sum}>
          <AppText numberOfLines={1} style={styles.label}>
            总金额：
            <AppText style={styles.sign}>
              ¥<AppText style={styles.price}>{model.payPrice}</AppText>
            </AppText>
          </AppText>
          <AppText style={styles.freight}>(运费：￥{preview.freight})</AppText>
        </View>
        <PrimaryButton title="提交订单" style={styles.button} onPress={model.submit} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  bar: { backgroundColor: color.card, boxShadow: '0 -1px 8px rgba(0,0,0,0.05)' },
  row: { height: 60, paddingHorizontal: 14, flexDirection: 'row', alignItems: 'center' },
  sum: { flex: 1 },
  label: { fontSize: 13, color: color.text },
  sign: { fontSize: 14, fontWeight: '600', color: color.accentText },
  price: { fontSize: 22, fontWeight: '700' },
  freight: { fontSize: 11, color: color.hint },
  button: { width: 128, height: 44, borderRadius: 22 },
});
