/*
 * The foot of a page that takes payment: an amount, a link to its details and the caller's button.
 * It opens nothing itself; `onDetail` leaves that to the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';

/**
 * `amount` is finished text, and `undefined` is passed on to `PageFoot` as it is.
 */
type Props = { amount: string | undefined; onDetail: () => void; children: ReactNode };

/** The amount to pay, how it comes about, and the button. */
export function PayFoot({ amount, onDetail, children }: Props) {
  return (
    <PageFoot label="在线支付" amount={amount}>
      <Touch style={styles.detail} hitSlop={12} onPress={onDetail}>
        <AppText size="note" tone="soft">
          明细
        </AppText>
        <Icon name="chevron-up" size={14} tone="soft" />
      </Touch>
      {children}
    </PageFoot>
  );
}

const styles = StyleSheet.create({ detail: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
