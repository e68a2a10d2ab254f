import { asNumber, asRecord, asRecords, asText } from '../../core/util/read';
import * as alipay from '../../platform/alipay/alipay';
import * as weChat from '../../platform/wechat/wechat';

/**
 * Only 'paid' is paid. After 'failed' and 'unknown' the order must be read again before anyone pays a
 * second time; only who cancelled has surely not paid.
 */
export type PayOutcome = 'paid' | 'cancelled' | 'failed' | 'unknown';

export const NativePayWay = { weChat: 1, alipay: 2 } as const;
export type NativePayWay = (typeof NativePayWay)[keyof typeof NativePayWay];

/** Pays in the app of the chosen way, with the parameters that the server prepared for one order. */
export async function payNatively(way: NativePayWay, gatewayBody: unknown): Promise<PayOutcome> {
  const body = asRecord(gatewayBody);
  if (Object.keys(body).length === 0) return 'failed';
  try {
    if (way === NativePayWay.weChat) {
      const answer = weChat.pay({
        partnerId: body.partnerid,
        prepayId: body.prepayid,
        nonceStr: body.noncestr,
        timeStamp: body.timestamp,
        package: body.package,
        sign: body.sign,
      });
      return answer ? readWeChat(await answer) : 'failed';
    }
    const answer = alipay.pay(asText(body.sdkParams));
    return answer ? readAlipay(await answer) : 'failed';
  } catch {
    return 'unknown';
  }
}

function readWeChat(answer: unknown): PayOutcome {
  const code = asNumber(asRecord(answer).errCode, NaN);
  if (Number.isNaN(code)) return 'unknown';
  return code === 0 ? 'paid' : code === -2 ? 'cancelled' : 'failed';
}

const alipayOutcomes: Partial<Record<string, PayOutcome>> = { 9000: 'paid', 6001: 'cancelled', 4000: 'failed' };

/** Other codes mean that the payment is still being processed, or that Alipay does not know. */
function readAlipay(answer: unknown): PayOutcome {
  return alipayOutcomes[asText(asRecords(answer)[0]?.resultStatus)] ?? 'unknown';
}
