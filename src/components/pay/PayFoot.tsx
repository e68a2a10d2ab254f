import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PageFoot } from '../bars/PageFoot';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';

type Props = { label?: string; amount: string | undefined; onDetail: () => void; children: ReactNode };

/** The amount to pay, how it comes about, and the button. */
export function PayFoot({ label = '在线支付', amount, onDetail, children }: Props) {
  return (
    <PageFoot label={label} amount={amount}>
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
