import { askPerson } from '../standInBox/standInBox';
import { reportPaid } from '../standInBox/payNotice';

/** The signed order text is a query; the order's number stands in `out_trade_no`. */
export async function pay(order: string): Promise<unknown> {
  const resultStatus = await askPerson('支付宝', '浏览器里没有支付宝，请选择支付结果', [
    { text: '支付成功', answer: '9000', main: true },
    { text: '失败', answer: '4000' },
    { text: '取消', answer: '6001' },
  ]);
  const number = new URLSearchParams(order).get('out_trade_no') ?? '';
  return [{ resultStatus: resultStatus === '9000' && !(await reportPaid(number)) ? '4000' : resultStatus }];
}
