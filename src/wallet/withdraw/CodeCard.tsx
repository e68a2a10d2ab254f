import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { CodeRow } from '../../components/sms/CodeRow';
import type { GetMoneyModel } from './GetMoneyModel';

/** Proves by a code that the member is at their own phone. */
export const CodeCard = observer(function CodeCard({ model: { sms, maskedMobile } }: { model: GetMoneyModel }) {
  return (
    <Card flush>
      <CodeRow sms={sms} suffix="" maxLength={11} />
      <AppText size="note" tone="hint" style={styles.where}>{`短信发送至注册手机${maskedMobile}`}</AppText>
    </Card>
  );
});

const styles = StyleSheet.create({ where: { paddingHorizontal: room.l, paddingVertical: room.m } });
