import type { AlertRequest } from '../../core/overlay/Alerts';
import { Announcement } from './Announcement';
import { Question } from './Question';
import { useBackKey } from './useBackKey';

/** The same question box on phones and in the browser, which has none that fits. */
export function ConfirmAlert({ title, message, buttons, onAnswer }: AlertRequest & { onAnswer: (index: number) => void }) {
  useBackKey(() => {
    onAnswer(buttons.length === 1 ? 0 : buttons.findIndex(({ style }) => style === 'cancel'));
    return true;
  });
  return (
    <Announcement>
      <Question
        title={title}
        text={message}
        answers={buttons.map(({ text, style }, index) => ({
          title: text,
          quiet: style === 'cancel',
          onPress: () => onAnswer(index),
        }))}
      />
    </Announcement>
  );
}
