/*
 * Draws the heading of a section, a small mark followed by the title.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { pictures } from '../../../components/kit/pictures';
import { color } from '../../../components/kit/theme';

export function SectionTitle({ title }: { title: string }) {
  // The header role lets a screen reader announce the text as a heading, which its looks alone
  // would not do.
  return (
    <View style={styles.heading}>
      <Picture source={pictures.titleRed} style={styles.mark} />
      <AppText accessibilityRole="header" style={styles.title}>
        {title}
      </AppText>
    </View>
  );
}

/**
 * The height is fixed, and both the mark and the title are centred in it.
 */
const styles = StyleSheet.create({
  heading: { height: 50, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center' },
  mark: { width: 3, height: 14 },
  title: { fontSize: 16, fontWeight: '600', color: color.text },
});
