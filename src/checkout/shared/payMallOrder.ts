import { Platform } from 'react-native';

import { launchGateway, MallPayWay } from '../../components/pay/launchGateway';
import { LunvikShopBaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { goToPayUrl, OldGoToPayUrl } from '../../core/api/shopPaths';
import { isOk, messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { askOrder, readOrder } from './orderLookup';

export type PayNeeds = Pick<ScreenContext, 'api' | 'appStore' | 'HUD' | 'life' | 'purchases'>;

/** An order that was just made is paid, an older one paid again; the mall has a call for each. Fuel counts its ways anew. */
export type PayForm = 'pay' | 'repay' | 'fuel';

export type PayStart = 'launched' | 'refused' | 'failed';

export const fuelPayWay = (way: MallPayWay) => (way === MallPayWay.weChat ? 1 : 2);

const calls = {
  pay: (orderSn: string, type: number) => ({ url: ShopBaseUrl + goToPayUrl, body: { ordersn: orderSn, type } }),
  fuel: (orderSn: string, way: MallPayWay) => calls.pay(orderSn, fuelPayWay(way)),
  repay: (orderSn: string, type: number) => ({ url: LunvikShopBaseUrl + OldGoToPayUrl, body: { orderNo: orderSn, type } }),
};

/**
 * Has the payment of an order prepared and leads the member to it. "launched" once they are on their way, or
 * when the order was paid in another window: how it went, only the order itself tells. "refused" when the
 * mall takes no payment for it now. Whoever left the screen meanwhile is not sent to pay.
 */
export async function payMallOrder(needs: PayNeeds, form: PayForm, orderSn: string, way: MallPayWay): Promise<PayStart> {
  const { api, HUD, life, purchases } = needs;
  if (!orderSn) {
    HUD.show('获取订单编号失败');
    return 'failed';
  }
  const { url, body } = calls[form](orderSn, way);
  const outcome = await api.post(url, body, { as: 'member' });
  if (!life.inFront()) return 'failed';
  if (isOk(outcome) && (await launchGateway(outcome.reply, way, orderSn))) {
    // In a browser, the mini-program answers once the member is back.
    if (Platform.OS !== 'web' || way !== MallPayWay.weChat) purchases.leftToPay(orderSn);
    return 'launched';
  }
  if (outcome.kind === 'reply' && readOrder(await askOrder(api, orderSn))?.isPaid) return 'launched';
  HUD.show((!isOk(outcome) && messageOf(outcome)) || '支付失败');
  return outcome.kind === 'reply' && !isOk(outcome) ? 'refused' : 'failed';
}
