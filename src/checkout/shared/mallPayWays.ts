import type { PayWay } from '../../components/forms/PayWayRows';
import { pictures } from '../../components/kit/pictures';
import { MallPayWay } from '../../components/pay/launchGateway';
import { __ISSHOWZFB__ } from '../../core/env/device';

/** The ways that this phone can pay by, in the order of the sheet. */
export function mallPayWays(hasWeChat: boolean): PayWay<MallPayWay>[] {
  return [
    ...(__ISSHOWZFB__ ? [{ key: MallPayWay.alipay, name: '支付宝', icon: pictures.aliPay }] : []),
    ...(hasWeChat ? [{ key: MallPayWay.weChat, name: '微信', icon: pictures.weChatPay }] : []),
    { key: MallPayWay.bank, name: '银联快捷支付', icon: require('../../resource/imgs/checkout/bankPay.png') as number },
  ];
}

/** The same as part of a page: WeChat first, under its full name. */
export function pagePayWays(hasWeChat: boolean): PayWay<MallPayWay>[] {
  const ways = mallPayWays(hasWeChat);
  const weChat = ways.filter(({ key }) => key === MallPayWay.weChat).map((way) => ({ ...way, name: '微信支付' }));
  return [...weChat, ...ways.filter(({ key }) => key !== MallPayWay.weChat)];
}
