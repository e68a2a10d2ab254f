/*
 * Lays a column of letters over the right edge of its parent and reports the index of the tapped
 * one, leaving it to the parent to scroll.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';

/** Letters at the right edge; each leads to its part of the list. */
export function LetterBar({ letters, onLetter }: { letters: readonly string[]; onLetter: (index: number) => void }) {
  // Touches between the letters pass through to what lies below. Letters are also the keys, so
  // they must differ.
  return (
    <View style={styles.bar} pointerEvents="box-none">
      {letters.map((letter, index) => (
        <Touch key={letter} accessibilityLabel={`跳到${letter}`} style={styles.letter} onPress={() => onLetter(index)}>
          <AppText size="mini" tone="accentText" bold>
            {letter}
          </AppText>
        </Touch>
      ))}
    </View>
  );
}

/**
 * A letter is 24 high at most and shrinks when the column is too short for all.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 0, top: 8, bottom: 8, width: 32, justifyContent: 'center' },
  letter: { height: 24, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
});
