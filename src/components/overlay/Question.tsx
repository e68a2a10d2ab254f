import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { PrimaryButton } from '../base/PrimaryButton';
import { room } from '../kit/theme';

type Answer = { title: string; onPress: () => void; /** The way out, in grey. */ quiet?: boolean };

type Props = {
  title?: string;
  text?: string;
  /** Above the words, such as a picture. */
  children?: ReactNode;
  /** One or two stand side by side, more below each other. The last one that is not quiet is filled. */
  answers: readonly Answer[];
};

/** What a `Dialog` says, and the buttons that answer it. */
export function Question({ title, text, children, answers }: Props) {
  const stacked = answers.length > 2;
  const filled = answers.map(({ quiet }) => quiet === true).lastIndexOf(false);
  return (
    <View accessibilityRole="alert" style={styles.room}>
      {children}
      {title ? (
        <AppText size="title" accessibilityRole="header" style={styles.words}>
          {title}
        </AppText>
      ) : null}
      {text ? (
        <AppText size="body" tone={title ? 'soft' : 'text'} style={[styles.words, title ? styles.below : null]}>
          {text}
        </AppText>
      ) : null}
      <View style={[styles.answers, stacked && styles.stacked]}>
        {answers.map(({ title: name, onPress, quiet }, index) => (
          <PrimaryButton
            key={name}
            title={name}
            kind={quiet ? 'quiet' : index === filled ? 'main' : 'second'}
            style={stacked ? styles.button : styles.half}
            onPress={onPress}
          />
        ))}
      </View>
    </View>
  );
}

const button = { height: 40, minWidth: 0, paddingHorizontal: room.s } as const;

const styles = StyleSheet.create({
  room: { paddingTop: room.xl, paddingHorizontal: 20, paddingBottom: 20 },
  words: { textAlign: 'center' },
  below: { marginTop: room.s },
  answers: { flexDirection: 'row', gap: room.m, marginTop: room.xl },
  stacked: { flexDirection: 'column' },
  button,
  half: { ...button, flex: 1 },
});
