import { StyleSheet } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { color, type } from '../kit/theme';

const icons = {
  chat: () => require('../../resource/imgs/share/chat.png') as number,
  moments: () => require('../../resource/imgs/share/moments.png') as number,
  poster: () => require('../../resource/imgs/share/poster.png') as number,
  save: () => require('../../resource/imgs/share/save.png') as number,
};

export type ShareIcon = keyof typeof icons;
type Props = { text: string; icon: ShareIcon; onPress: () => void; /** For dark grounds. */ light?: boolean };

export function ShareTarget({ text, icon, onPress, light = false }: Props) {
  return (
    <Touch style={styles.target} accessibilityLabel={text} onPress={onPress}>
      <Picture source={icons[icon]()} style={styles.icon} />
      <AppText style={[styles.text, light && styles.light]}>{text}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  target: { minWidth: 72, alignItems: 'center' },
  icon: { width: 48, height: 48 },
  text: { marginTop: 8, ...type.note, color: color.text },
  light: { color: color.white },
});
