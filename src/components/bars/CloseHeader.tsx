import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { pictures } from '../kit/pictures';
import { color } from '../kit/theme';

type Props = {
  title?: string;
  onClose: () => void;
  /** A confirming word at the right; closing then stands at the left, as a word too. */
  confirm?: { title: string; onPress: () => void };
};

/** The head of a sheet. */
export function CloseHeader({ title, onClose, confirm }: Props) {
  const cross = (
    <Touch accessibilityLabel="关闭" hitSlop={8} style={styles.right} onPress={onClose}>
      <Picture source={pictures.close} style={styles.cross} />
    </Touch>
  );
  return (
    <View style={styles.row}>
      {confirm ? (
        <Touch hitSlop={8} style={styles.left} onPress={onClose}>
          <AppText style={styles.word}>取消</AppText>
        </Touch>
      ) : null}
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      {confirm ? (
        <Touch hitSlop={8} style={styles.right} onPress={confirm.onPress}>
          <AppText style={[styles.word, styles.confirm]}>{confirm.title}</AppText>
        </Touch>
      ) : (
        cross
      )}
    </View>
  );
}

const side = { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', paddingHorizontal: 16 } as const;

const styles = StyleSheet.create({
  row: { height: 52, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 64 },
  title: { fontSize: 16, fontWeight: '600', color: color.text },
  left: { ...side, left: 0 },
  right: { ...side, right: 0 },
  cross: { width: 20, height: 20 },
  word: { fontSize: 15, color: color.hint },
  confirm: { fontWeight: '600', color: color.accentText },
});
