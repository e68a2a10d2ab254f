import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { room } from '../kit/theme';

type Props = { picture: number; title: string; text?: string; children?: ReactNode };

/** Says how things stand, in place of what was on the page. */
export function Notice({ picture, title, text, children }: Props) {
  return (
    <View style={styles.content}>
      <Picture source={picture} style={styles.picture} contentFit="contain" />
      <AppText size="title" style={styles.words}>
        {title}
      </AppText>
      {text ? (
        <AppText size="body" tone="hint" style={styles.words}>
          {text}
        </AppText>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: room.s, paddingTop: 64, paddingHorizontal: room.xl, paddingBottom: room.xl },
  picture: { width: 162, height: 126, marginBottom: room.s },
  words: { textAlign: 'center' },
});
