import { asRecord, asText } from '../../core/util/read';
import { openExternal } from '../../platform/openUrl/openUrl';
import { pullUpApplets } from './pullUpApplets';
import { quickPayLink } from './quickPayLink';

export const MallPayWay = { bank: 1, alipay: 2, weChat: 8 } as const;
export type MallPayWay = (typeof MallPayWay)[keyof typeof MallPayWay];

const payPage = '/page/Dovuzuvi/pages/AppPay/AppPay?ordersn=';

/**
 * Leads to where a mall order is paid: the mini-program, or a page in the browser. How the payment
 * ends is not reported; only the order itself tells.
 */
export async function launchGateway(payReply: unknown, way: MallPayWay, orderNumber: string): Promise<'launched' | 'failed'> {
  if (way === MallPayWay.weChat) return (await pullUpApplets(payPage + orderNumber)) ? 'launched' : 'failed';
  const response = asRecord(asRecord(asRecord(payReply).pay).response);
  const link = way === MallPayWay.alipay ? asText(response.getwayUrl) : quickPayLink(asRecord(response.getwayBody));
  return (await openExternal(link)) ? 'launched' : 'failed';
}
