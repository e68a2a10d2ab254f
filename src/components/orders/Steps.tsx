import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { color, corner } from '../kit/theme';

export type Step = { name: string; state: 'done' | 'now' | 'next' };

/** The way of an order: what is behind, where it stands, what comes. */
export function Steps({ steps }: { steps: readonly Step[] }) {
  return (
    <View style={styles.row}>
      {steps.map(({ name, state }, index) => {
        const after = steps[index + 1];
        return (
          <View key={index} style={styles.step}>
            {index > 0 ? <View style={[styles.line, styles.before, state !== 'next' && styles.passed]} /> : null}
            {after ? <View style={[styles.line, styles.after, after.state !== 'next' && styles.passed]} /> : null}
            <View style={[styles.ring, state === 'now' && styles.now]}>
              <View style={[styles.dot, state !== 'next' && styles.passed]} />
            </View>
            <AppText
              size="note"
              bold={state === 'now'}
              tone={state === 'now' ? 'accentText' : state === 'done' ? 'text' : 'hint'}
              style={styles.name}
            >
              {name}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  step: { flex: 1, alignItems: 'center' },
  line: { position: 'absolute', top: 8, width: '50%', height: 2, backgroundColor: color.off },
  before: { left: 0 },
  after: { left: '50%' },
  passed: { backgroundColor: color.accent },
  ring: { width: 18, height: 18, borderRadius: corner.round, alignItems: 'center', justifyContent: 'center' },
  now: { backgroundColor: color.tint },
  dot: { width: 10, height: 10, borderRadius: corner.round, backgroundColor: color.mark },
  name: { marginTop: 2, textAlign: 'center' },
});
