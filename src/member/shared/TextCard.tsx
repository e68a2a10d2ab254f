import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';

type Line = string | { text: string; onPress?: () => void };
type Props = { title: string; lines: readonly Line[] };

/** A heading, and what is to be said about it. A line that can be pressed looks like a link. */
export function TextCard({ title, lines }: Props) {
  return (
    <Card>
      <AppText size="title" accessibilityRole="header" numberOfLines={2} style={styles.title}>
        {title}
      </AppText>
      <View style={styles.lines}>
        {lines.map((line, index) => {
          const { text, onPress } = typeof line === 'string' ? { text: line, onPress: undefined } : line;
          return (
            <AppText
              key={index}
              size="body"
              tone={onPress ? 'accentText' : 'soft'}
              accessibilityRole={onPress ? 'link' : undefined}
              style={onPress ? styles.link : null}
              onPress={onPress}
            >
              {text}
            </AppText>
          );
        })}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: room.m },
  lines: { gap: room.s },
  // The words alone are too low for a finger.
  link: { textDecorationLine: 'underline', paddingVertical: 11, marginVertical: -11 },
});
