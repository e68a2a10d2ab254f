import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Tip } from '../../components/cards/Tip';

/** Coins that run out soon. Their day stays in one line. */
export function Reminder({ total, day, onClose }: { total: string; day: string; onClose: () => void }) {
  const strong = (words: string) => (
    <AppText size="note" tone="accentText" bold>
      {words}
    </AppText>
  );
  return (
    <Tip
      icon="clock"
      end={
        <Touch accessibilityLabel="关闭提醒" hitSlop={12} onPress={onClose}>
          <Icon name="x" size={16} tone="warning" />
        </Touch>
      }
    >
      提醒：您有{strong(total)}Dovi币即将在{strong(day.replaceAll('-', '-\u2060'))}过期,请尽快使用!
    </Tip>
  );
}
