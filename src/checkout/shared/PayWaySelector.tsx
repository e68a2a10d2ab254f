/*
 * Binds a `MallPayment` to the payment sheet: as an observer it redraws when the payment's state
 * changes, and it hands the member's taps back to the payment's methods.
 */
import { observer } from 'mobx-react-lite';

import { MallPayWay } from '../../components/pay/launchGateway';
import { PaySheet } from '../../components/pay/PaySheet';
import type { MallPayment } from './MallPayment';
import { mallPayWays } from './mallPayWays';

/** The sheet in which the member chooses how to pay for goods. */
export const PayWaySelector = observer(function PayWaySelector({
  payment,
  hasBank = true,
}: {
  payment: MallPayment;
  /**
   * False drops the bank row, which `mallPayWays` lists in every case.
   */
  hasBank?: boolean;
}) {
  return (
    <PaySheet
      visible={payment.isOpen}
      onClose={payment.close}
      amount={payment.price}
      ways={mallPayWays(payment.hasWeChat).filter(({ key }) => hasBank || key !== MallPayWay.bank)}
      selected={payment.currentPayWay}
      onSelect={payment.changePayWay}
      onPay={() => void payment.pay()}
    />
  );
});
