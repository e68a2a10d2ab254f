import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';
import { BottomSheet } from '../overlay/Sheet';

type Props = { visible: boolean; onPick: (from: 'camera' | 'album') => void; onClose: () => void };

export function PhotoSourceSheet({ visible, onPick, onClose }: Props) {
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <View>
        <AppText style={styles.title}>选择图片</AppText>
        <Choice text="拍照" onPress={() => onPick('camera')} />
        <Choice text="选择照片" onPress={() => onPick('album')} />
        <View style={styles.gap} />
        <Choice text="取消" onPress={onClose} />
      </View>
    </BottomSheet>
  );
}

function Choice({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Touch style={styles.choice} onPress={onPress}>
      <AppText style={styles.text}>{text}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  title: { padding: 14, ...type.note, textAlign: 'center', color: color.hint },
  choice: {
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  text: { ...type.title, color: color.text },
  gap: { height: 8, backgroundColor: color.page },
});
