/*
 * Lists the native pay ways plus one overseas entry, and passes the choice on to the model that
 * the buying screen shares with it.
 */
import { observer } from 'mobx-react-lite';

import { Card } from '../../components/cards/Card';
import { PayWayRows } from '../../components/forms/PayWayRows';
import { nativePayWays } from '../../components/pay/NativePayWays';
import type { BuyCardModel } from './BuyCardModel';

const overseas = 'overseas' as const;
/**
 * The overseas key is a string, and that is how onSelect tells it from a native way, so native
 * keys must not be strings.
 */
const ways = () => [
  ...nativePayWays(),
  { key: overseas, name: '(境外支付)', icon: require('../../resource/imgs/checkout/overseasPay.png') as number },
];

/**
 * The overseas flag wins over currentPayWay, so one row is marked even while the payment still
 * holds a native way.
 */
export const CardPayWays = observer(function CardPayWays({ model }: { model: BuyCardModel }) {
  return (
    <Card flush title="支付方式">
      <PayWayRows
        ways={ways()}
        selected={model.overseas ? overseas : model.payment.currentPayWay}
        onSelect={(way) => (typeof way === 'string' ? model.chooseOverseas() : model.choose(way))}
      />
    </Card>
  );
});
