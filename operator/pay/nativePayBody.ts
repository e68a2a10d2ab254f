/** What a phone's WeChat and Alipay apps would be handed to pay an order; stands in `getwayBody`. */
export const nativePayBody = (orderNumber: string) => ({
  partnerid: '1900000109',
  prepayid: orderNumber,
  noncestr: 'stand-in',
  timestamp: String(Math.floor(Date.now() / 1000)),
  package: 'Sign=WXPay',
  sign: 'stand-in',
  sdkParams: String(new URLSearchParams({ method: 'alipay.trade.app.pay', out_trade_no: orderNumber, sign: 'stand-in' })),
});
