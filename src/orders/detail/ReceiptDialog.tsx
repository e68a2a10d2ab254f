import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { color } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';

type Props = { visible: boolean; onClose: () => void; onConfirm: () => void };

/** A receipt cannot be taken back, so it is asked for once more. */
export function ReceiptDialog({ visible, onClose, onConfirm }: Props) {
  return (
    <Dialog visible={visible} onClose={onClose} style={styles.card}>
      <AppText accessibilityRole="header" style={styles.title}>
        提示
      </AppText>
      <AppText style={styles.text}>请确认是否收到商品</AppText>
      <View style={styles.buttons}>
        <PrimaryButton title="取消" kind="quiet" style={styles.button} onPress={onClose} />
        <PrimaryButton title="确定" style={styles.button} onPress={onConfirm} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  card: { padding: 20, alignItems: 'center' },
  title: { fontSize: 17, fontWeight: '600', color: color.text },
  text: { marginTop: 14, fontSize: 15, color: color.soft },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1, height: 40 },
});
