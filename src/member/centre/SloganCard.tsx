/*
 * Sets the slogan lines on a gold gradient, with a picture in the lower right corner behind them.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type TextStyle } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { fitPx } from '../../components/kit/sizes';
import { color, gradients } from '../../components/kit/theme';

/**
 * Styles by position: the first entry belongs to the first line, so a change in the order of the
 * lines needs the same change here.
 */
const looks: TextStyle[] = [
  { fontSize: 22, fontWeight: 'bold' },
  { fontSize: 11 },
  { fontSize: 14, marginTop: 10 },
  { fontSize: 15 },
  { fontSize: 11, marginTop: 10 },
  { fontSize: 24, fontWeight: '900' },
  { fontSize: 11, marginTop: 6 },
];

export function SloganCard({ lines }: { lines: string[] }) {
  // The look comes after the common style and overrides it: the third line gets marginTop 10, the
  // fourth keeps 3. A line past the seventh finds no look and keeps the common style.
  return (
    <LinearGradient colors={gradients.gold} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      <Picture source={require('../../resource/imgs/moneyVipPic.png') as number} style={styles.picture} />
      {lines.map((line, index) => (
        <AppText key={index} style={[styles.line, looks[index]]}>
          {line}
        </AppText>
      ))}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 15, padding: 20, borderRadius: 14, overflow: 'hidden' },
  picture: { position: 'absolute', right: 0, bottom: 0, width: fitPx(250), height: fitPx(250) },
  line: { marginTop: 3, color: color.onGold },
});
