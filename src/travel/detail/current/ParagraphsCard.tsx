import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Card } from '../../../components/cards/Card';
import { room } from '../../../components/kit/theme';
import type { Paragraphs } from './tripText';

/** What the price contains, or what to know before booking. */
export function ParagraphsCard({ title, paragraphs }: { title?: string; paragraphs: Paragraphs[] }) {
  if (!title && paragraphs.length === 0) return null;
  return (
    <Card title={title}>
      {paragraphs.map((paragraph, index) => (
        <View key={index} style={[styles.paragraph, index > 0 && styles.next]}>
          <AppText size="body" bold>
            {paragraph.title}
          </AppText>
          {paragraph.lines.map((line, place) => (
            <AppText key={place} size="note" tone="soft">
              {line}
            </AppText>
          ))}
        </View>
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({ paragraph: { gap: room.xs }, next: { marginTop: room.l } });
