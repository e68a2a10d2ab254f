/*
 * Draws a centred section heading between two small ornaments, with a subtitle below. It has no
 * state and takes both texts from the owner.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { color, type } from '../../components/kit/theme';

export function SectionTitle({ title, subtitle }: { title: string; subtitle: string }) {
  // The header role sits on the title alone, so a screen reader announces that text as the heading
  // and reads the subtitle as ordinary text.
  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <Picture source={require('../../resource/imgs/vipTitleLeft.png') as number} style={styles.ornament} />
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        <Picture source={require('../../resource/imgs/vipTitleRight.png') as number} style={styles.ornament} />
      </View>
      <AppText style={styles.subtitle}>{subtitle}</AppText>
    </View>
  );
}

/**
 * The ornaments have a fixed size, and gap keeps them 10 from the title at any title length.
 */
const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingTop: 28, paddingBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  ornament: { width: 18, height: 9 },
  title: { ...type.title, color: color.text },
  subtitle: { marginTop: 6, ...type.note, color: color.soft },
});
