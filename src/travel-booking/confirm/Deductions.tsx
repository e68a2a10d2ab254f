import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Rows } from '../../components/cards/Row';
import { CheckMark } from '../../components/forms/CheckMark';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import type { ConfirmModel } from './ConfirmModel';

/** Coins or stamps, not both. */
export const Deductions = observer(function Deductions({ model }: { model: ConfirmModel }) {
  const { booking, deduction, mayUseCoins, stampsHeld, stamps } = model;
  if (!mayUseCoins && stampsHeld <= 0) return null;
  return (
    <Card flush>
      <Rows>
        {mayUseCoins ? (
          <Offer checked={deduction === 'coins'} onPress={model.toggleCoins}>
            <AppText size="body">
              使用
              <AppText size="body" tone="accentText" bold>
                {booking.deductionPrice}
              </AppText>
              个Mirel币抵扣
            </AppText>
          </Offer>
        ) : null}
        {stampsHeld > 0 ? (
          <Offer checked={deduction === 'stamps'} onPress={model.toggleStamps}>
            <AppText size="body">可抵扣</AppText>
            <Picture source={pictures.memberLineIcon} style={styles.stamp} />
            <AppText size="body">{`x${stamps.count}`}</AppText>
          </Offer>
        ) : null}
      </Rows>
    </Card>
  );
});

const Offer = ({ checked, onPress, children }: { checked: boolean; onPress: () => void; children: ReactNode }) => (
  <Touch accessibilityRole="checkbox" aria-checked={checked} style={styles.row} onPress={onPress}>
    <View style={styles.words}>{children}</View>
    <CheckMark checked={checked} />
  </Touch>
);

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: room.xs },
  stamp: { width: 20, height: 20 },
});
