import { StyleSheet } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { useServices } from '../../core/screen/contexts';
import { copyText } from '../../platform/clipboard/clipboard';
import { color, type } from '../kit/theme';

/** Puts a number of an order on the clipboard. */
export function CopyButton({ text, ink = color.soft }: { text: string; ink?: string }) {
  const { HUD } = useServices();
  const copy = async () => {
    if (await copyText(text)) HUD.done('复制成功');
  };
  return (
    <Touch hitSlop={8} style={[styles.button, { borderColor: ink }]} onPress={() => void copy()}>
      <AppText style={[styles.label, { color: ink }]}>复制</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { paddingHorizontal: 9, height: 22, borderRadius: 11, borderWidth: 1, justifyContent: 'center' },
  label: type.note,
});
