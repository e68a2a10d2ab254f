import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { PageFoot } from '../bars/PageFoot';
import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { Touch } from '../base/Touch';

type Sheet = { visible: boolean; onClose: () => void };

type Props = {
  label?: string;
  amount: string | undefined;
  /** The sheet that tells how the amount comes about. It may read a model. */
  detail: (sheet: Sheet) => ReactNode;
  children: ReactNode;
};

/** The amount to pay, how it comes about, and the button. */
export const PayFoot = observer(function PayFoot({ label = '在线支付', amount, detail, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PageFoot label={label} amount={amount}>
        <Touch style={styles.detail} hitSlop={12} onPress={() => setOpen(true)}>
          <AppText size="note" tone="soft">
            明细
          </AppText>
          <Icon name="chevron-up" size={14} tone="soft" />
        </Touch>
        {children}
      </PageFoot>
      {detail({ visible: isOpen, onClose: () => setOpen(false) })}
    </>
  );
});

const styles = StyleSheet.create({ detail: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
