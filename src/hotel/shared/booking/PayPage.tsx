import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { Scroll } from '../../../components/base/Scroll';
import { Page } from '../../../components/bars/Page';
import type { NativePayment } from '../../../components/pay/NativePayment';
import { NativePayWays } from '../../../components/pay/NativePayWays';
import { LoadingView } from '../../../components/states/LoadingView';

type Props = {
  payment: NativePayment;
  title?: string;
  /** What is paid for. */
  booked: ReactNode;
  /** Below the ways to pay: rules. */
  children?: ReactNode;
  foot: ReactNode;
};

/** Where the order of any hotel product is paid. */
export const PayPage = observer(function PayPage({ payment, title = '选择支付方式', booked, children, foot }: Props) {
  return (
    <Page title={title}>
      <Scroll>
        {booked}
        <NativePayWays payment={payment} title="选择支付方式" />
        {children}
      </Scroll>
      {foot}
      <LoadingView isShow={payment.isRequesting} />
    </Page>
  );
});
