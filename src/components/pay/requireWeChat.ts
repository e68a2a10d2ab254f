import type { Alerts } from '../../core/overlay/Alerts';
import { isWeChatInstalled } from '../../platform/wechat/wechat';

/** For payments in WeChat: false, once the user knows that it is missing. */
export async function requireWeChat(alerts: Alerts): Promise<boolean> {
  if (await isWeChatInstalled()) return true;
  await alerts.tell('', '未安装微信，请选择其他支付方式');
  return false;
}
