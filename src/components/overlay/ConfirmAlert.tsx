import { StyleSheet, View } from 'react-native';

import type { AlertRequest } from '../../core/overlay/Alerts';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { color } from '../kit/theme';
import { useBackKey } from './useBackKey';

const tones = { default: color.accentText, cancel: color.soft, destructive: color.danger };

/** The same question box on phones and in the browser, which has none that fits. */
export function ConfirmAlert({ title, message, buttons, onAnswer }: AlertRequest & { onAnswer: (index: number) => void }) {
  useBackKey(() => {
    const cancel = buttons.findIndex(({ style }) => style === 'cancel');
    if (cancel >= 0) onAnswer(cancel);
    return true;
  });
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <View style={styles.card} accessibilityRole="alert">
        {title ? <AppText style={styles.title}>{title}</AppText> : null}
        {message ? <AppText style={styles.message}>{message}</AppText> : null}
        <View style={styles.row}>
          {buttons.map(({ text, style = 'default' }, index) => (
            <Touch key={text} style={[styles.button, index > 0 && styles.divided]} onPress={() => onAnswer(index)}>
              <AppText style={[styles.label, { color: tones[style] }]}>{text}</AppText>
            </Touch>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.veil },
  card: { width: '76%', backgroundColor: color.card, borderRadius: 14, overflow: 'hidden', paddingTop: 24 },
  title: { fontSize: 17, fontWeight: '600', color: color.text, textAlign: 'center', paddingHorizontal: 20 },
  message: { fontSize: 14, lineHeight: 21, color: color.soft, textAlign: 'center', paddingHorizontal: 20, marginTop: 8 },
  row: { flexDirection: 'row', marginTop: 22, borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  button: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  label: { fontSize: 16, fontWeight: '500' },
});
