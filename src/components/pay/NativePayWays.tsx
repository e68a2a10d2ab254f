import { observer } from 'mobx-react-lite';

import { __ISSHOWZFB__ } from '../../core/env/device';
import { Card } from '../cards/Card';
import { PayWayRows, type PayWay } from '../forms/PayWayRows';
import { pictures } from '../kit/pictures';
import type { NativePayment } from './NativePayment';
import { NativePayWay } from './payNatively';

/** For pages; a `PaySheet` takes them as its `ways`. */
export const nativePayWays = (hasWeChat = true): PayWay<NativePayWay>[] => [
  ...(hasWeChat ? [{ key: NativePayWay.weChat, name: '微信支付', icon: pictures.weChatPay }] : []),
  ...(__ISSHOWZFB__ ? [{ key: NativePayWay.alipay, name: '支付宝', icon: pictures.aliPay }] : []),
];

type Props = { payment: NativePayment; title?: string };

/** How to pay, as a part of a page. */
export const NativePayWays = observer(function NativePayWays({ payment, title = '支付方式' }: Props) {
  return (
    <Card flush title={title}>
      <PayWayRows ways={nativePayWays(payment.hasWeChat)} selected={payment.currentPayWay} onSelect={payment.changePayWay} />
    </Card>
  );
});
