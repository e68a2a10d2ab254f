import { AppText } from '../../../components/base/AppText';
import { Card } from '../../../components/cards/Card';

/** Until when a booking can be taken back; nothing where the hotel does not say. */
export const CancelRules = ({ text }: { text: string }) =>
  text ? (
    <Card title="取消规则">
      <AppText size="note" tone="soft">
        {text}
      </AppText>
    </Card>
  ) : null;
