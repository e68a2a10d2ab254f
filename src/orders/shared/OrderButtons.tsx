/*
 * Turns the list of allowed actions into buttons, in the order given, and reports a tap as the
 * action itself. What an action does is up to the parent. As an observer it redraws when `receipt`
 * starts or ends a confirmation.
 */
import { observer } from 'mobx-react-lite';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import type { OrderAction } from './mallOrderState';
import type { ReceiptConfirmation } from './ReceiptConfirmation';

type Props = {
  actions: OrderAction[];
  /** The order's own page names the payment differently. */
  payTitle?: string;
  /**
   * Must be the same text that `receipt.confirm` gets, as the busy state is kept by this key.
   */
  orderNo: string;
  receipt: ReceiptConfirmation;
  onPress: (action: OrderAction) => void;
};

/** What the member can do with a mall order now. */
export const OrderButtons = observer(function OrderButtons({ actions, payTitle = '去支付', orderNo, receipt, onPress }: Props) {
  // The `Record` type demands a title for each `OrderAction`, so a new action without one does not
  // compile.
  const titles: Record<OrderAction, string> = { redeemCodes: '查看兑换码', pay: payTitle, confirmReceipt: '确认收货' };
  return actions.map((action) => (
    <PrimaryButton
      small
      key={action}
      title={titles[action]}
      kind={action === 'redeemCodes' ? 'second' : 'main'}
      busy={action === 'confirmReceipt' && receipt.confirming.isBusy(orderNo)}
      onPress={() => onPress(action)}
    />
  ));
});
