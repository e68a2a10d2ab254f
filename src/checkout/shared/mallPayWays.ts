import type { PayWay } from '../../components/forms/PayWayRows';
import { MallPayWay } from '../../components/pay/launchGateway';
import { __ISSHOWZFB__ } from '../../core/env/device';

/** The ways that this phone can pay by, in the order of the sheet. */
export function mallPayWays(isWeChatInstalled: boolean): PayWay<MallPayWay>[] {
  return [
    ...(__ISSHOWZFB__ ? [{ key: MallPayWay.alipay, name: '支付宝', icon: icons.alipay() }] : []),
    ...(isWeChatInstalled ? [{ key: MallPayWay.weChat, name: '微信', icon: icons.weChat() }] : []),
    { key: MallPayWay.bank, name: '银联快捷支付', icon: icons.bank() },
  ];
}

const icons = {
  alipay: () => require('../../resource/imgs/checkout/aliPay.png') as number,
  weChat: () => require('../../resource/imgs/checkout/weChatPay.png') as number,
  bank: () => require('../../resource/imgs/checkout/bankPay.png') as number,
};
