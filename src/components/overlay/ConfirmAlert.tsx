import { StyleSheet, View } from 'react-native';

import type { AlertRequest } from '../../core/overlay/Alerts';
import { color } from '../kit/theme';
import { dialogShape } from './MovingSheet';
import { Question } from './Question';
import { useBackKey } from './useBackKey';

/** The same question box on phones and in the browser, which has none that fits. */
export function ConfirmAlert({ title, message, buttons, onAnswer }: AlertRequest & { onAnswer: (index: number) => void }) {
  useBackKey(() => {
    const cancel = buttons.findIndex(({ style }) => style === 'cancel');
    if (cancel >= 0) onAnswer(cancel);
    return true;
  });
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <View style={dialogShape}>
        <Question
          title={title}
          text={message}
          answers={buttons.map(({ text, style }, index) => ({
            title: text,
            quiet: style === 'cancel',
            onPress: () => onAnswer(index),
          }))}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.veil },
});
