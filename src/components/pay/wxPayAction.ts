import { WX_OPEN_APPID } from '../../core/env/editions';
import { payInModule } from '../../platform/wechat/wxpay';

/** WeChat payment through the app's own module. It reports no outcome; screens use `payNatively`. */
export async function wxPayAction(
  partnerId: string,
  prepayid: string,
  nonceStr: string,
  timestamp: string,
  packageValue: string,
  sign: string,
): Promise<void> {
  await payInModule({ appid: WX_OPEN_APPID, partnerId, prepayid, nonceStr, timestamp, package: packageValue, sign });
}
