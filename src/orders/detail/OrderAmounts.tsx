import { AmountLine } from '../../checkout/shared/AmountLine';
import { Card } from '../../checkout/shared/Card';
import type { OrderDetail } from '../shared/orderDetail';

export function OrderAmounts({ order: { isPaid, payText, amounts } }: { order: OrderDetail }) {
  const yuan = (amount: string) => `¥${amount || 0}`;
  return (
    <Card>
      {isPaid ? <AmountLine label="支付方式:" value={payText} /> : null}
      <AmountLine label="商品总价:" value={yuan(amounts.goods_total)} />
      <AmountLine label="Vesk豆抵扣:" value={yuan(amounts.coin)} />
      <AmountLine label="优惠券抵扣:" value={yuan(amounts.couponPrice)} />
      <AmountLine label="运费（快递）:" value={yuan(amounts.totalFeight)} />
      <AmountLine label="订单总价:" value={yuan(amounts.totalMoney)} />
      <AmountLine strong label="需付款:" value={yuan(amounts.actualPrice)} />
    </Card>
  );
}
