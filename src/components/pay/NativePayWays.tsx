import { observer } from 'mobx-react-lite';

import { __ISSHOWZFB__ } from '../../core/env/device';
import { Card } from '../cards/Card';
import { PayWayRows, type PayWay } from '../forms/PayWayRows';
import { pictures } from '../kit/pictures';
import type { NativePayment } from './NativePayment';
import { NativePayWay } from './payNatively';

/** For pages; a `PaySheet` takes them as its `ways`. */
export const nativePayWays = (): PayWay<NativePayWay>[] => [
  { key: NativePayWay.weChat, name: '微信支付', icon: pictures.weChatPay },
  ...(__ISSHOWZFB__ ? [{ key: NativePayWay.alipay, name: '支付宝', icon: pictures.aliPay }] : []),
];

/** How to pay, as a part of a page. */
export const NativePayWays = observer(function NativePayWays({ payment }: { payment: NativePayment }) {
  return (
    <Card flush title="支付方式">
      <PayWayRows ways={nativePayWays()} selected={payment.currentPayWay} onSelect={payment.changePayWay} />
    </Card>
  );
});
