import { WX_APPID } from '../../core/env/editions';
import { asRecord, asText } from '../../core/util/read';
import { launchMiniProgram } from '../../platform/miniProgram/miniProgram';
import { openExternal } from '../../platform/openUrl/openUrl';
import { quickPayLink } from './quickPayLink';

export const MallPayWay = { bank: 1, alipay: 2, weChat: 8 } as const;
export type MallPayWay = (typeof MallPayWay)[keyof typeof MallPayWay];

const payPage = '/page/Dovuzuvi/pages/AppPay/AppPay?ordersn=';

/**
 * Leads to where a mall order is paid: the mini-program, or a page in the browser; false when that did not open.
 * How the payment ends is not reported: only the order itself tells.
 */
export async function launchGateway(payReply: unknown, way: MallPayWay, orderNumber: string): Promise<boolean> {
  if (way === MallPayWay.weChat) return launchMiniProgram(WX_APPID, payPage + orderNumber);
  const response = asRecord(asRecord(asRecord(payReply).pay).response);
  const link = way === MallPayWay.alipay ? asText(response.getwayUrl) : quickPayLink(asRecord(response.getwayBody));
  return openExternal(link);
}
