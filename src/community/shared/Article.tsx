import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { ServerHtml } from '../../components/html/ServerHtml';
import { color, room } from '../../components/kit/theme';

type Props = {
  title: string;
  /** When, and from whom. */
  notes: readonly string[];
  html?: string;
  children?: ReactNode;
};

/** Something to read: its heading, and below it words, pictures or a page from the server. */
export function Article({ title, notes, html, children }: Props) {
  return (
    <Scroll style={styles.page} contentContainerStyle={styles.content}>
      <AppText size="figure" accessibilityRole="header">
        {title}
      </AppText>
      <View style={styles.notes}>
        {notes.filter(Boolean).map((note) => (
          <AppText key={note} size="note" tone="hint">
            {note}
          </AppText>
        ))}
      </View>
      {children}
      {html ? <ServerHtml html={html} scripts /> : null}
    </Scroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  content: { padding: room.l, paddingBottom: room.xxl },
  notes: { marginTop: room.s, marginBottom: room.l, flexDirection: 'row', flexWrap: 'wrap', columnGap: room.l },
});
