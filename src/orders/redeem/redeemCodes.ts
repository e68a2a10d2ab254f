/*
 * Reads the explaining picture out of loose data and opens the page of redeem codes, or tells the
 * member that there are none.
 */
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, asRecord, asText } from '../../core/util/read';

/** The picture that explains the codes, as the server describes it. */
export type RedeemPicture = { url: string; width: number; height: number };

export function readRedeemPicture(value: unknown): RedeemPicture {
  const { url, width, height } = asRecord(value);
  return { url: asText(url), width: asNumber(width), height: asNumber(height) };
}

export function openRedeemCodes(
  { navigator, HUD }: Pick<ScreenContext, 'navigator' | 'HUD'>,
  codeDatas: string[] | undefined,
  images: RedeemPicture | undefined,
): void {
  // Only a missing list leads to the message. An empty array is truthy and still opens the page.
  if (codeDatas) navigator.push('redeemCodePage', { codeDatas, images });
  else HUD.show('没有兑换码信息');
}
