import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { backButton } from '../backButton/backButton';
import type { Question } from './standInBox';

/** Lies above everything else, as another app would. The back key takes the last choice, which is the way out. */
export function QuestionCard({ question }: { question: Question }) {
  useEffect(
    () =>
      backButton.listenOver(() => {
        question.answer(question.choices.at(-1)?.answer);
        return true;
      }),
    [question],
  );
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <View style={styles.card} role="dialog" aria-label={question.title}>
        <Text style={styles.title}>{question.title}</Text>
        <Text style={styles.message}>{question.message}</Text>
        {question.choices.map(({ text, answer, main }) => (
          <Pressable
            key={text}
            accessibilityRole="button"
            style={({ pressed }) => [styles.choice, main && styles.main, pressed && styles.pressed]}
            onPress={() => question.answer(answer)}
          >
            <Text style={[styles.label, main && styles.mainLabel]}>{text}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  card: { width: '80%', maxWidth: 320, paddingHorizontal: 20, paddingVertical: 24, borderRadius: 16, backgroundColor: '#FFFFFF' },
  title: { fontSize: 18, fontWeight: '600', textAlign: 'center', color: '#222222' },
  message: { marginTop: 8, marginBottom: 10, fontSize: 13, lineHeight: 19, textAlign: 'center', color: '#8A8A8A' },
  choice: {
    height: 44,
    marginTop: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#F4F4F6',
  },
  main: { backgroundColor: '#07B35A' },
  pressed: { opacity: 0.75 },
  label: { fontSize: 15, fontWeight: '500', color: '#555555' },
  mainLabel: { color: '#FFFFFF' },
});
