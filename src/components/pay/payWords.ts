import type { PayOutcome } from './payNatively';

/** How a payment ended. What to do about an unknown end differs from page to page. */
export const payWords = (unknown: string): Record<PayOutcome, string> => ({
  paid: '支付成功!',
  cancelled: '支付取消',
  failed: '支付失败',
  unknown,
});
