import { askPerson } from '../standInBox/standInBox';
import { reportPaid } from '../standInBox/payNotice';

/** Settles when the person is back: a page of the browser never goes behind another app. */
export async function launchMiniProgram(_id: string, path: string): Promise<boolean> {
  const order = new URLSearchParams(path.split('?')[1]).get('ordersn');
  const back = { text: order ? '取消支付' : '返回应用', answer: false };
  const choices = order ? [{ text: '支付成功', answer: true, main: true }, back] : [{ ...back, main: true }];
  const paid = await askPerson('微信小程序', '浏览器里没有微信，请选择在小程序里做了什么', choices);
  if (paid && order) await reportPaid(order).catch(() => false);
  return true;
}
