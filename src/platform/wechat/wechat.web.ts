import { askPerson } from '../standInBox/standInBox';
import { reportPaid } from '../standInBox/payNotice';
import type { LinkCard, MiniProgramCard, ShareResult, ShareScene, WeChatPayRequest } from './types';

const listeners = new Set<(result: ShareResult) => void>();

export async function registerApp(_openAppId: string): Promise<void> {}

/** No, until the address of the page asks for it with `?wechat=1`; the browser remembers it. */
export async function isWeChatInstalled(): Promise<boolean> {
  const wanted = new URLSearchParams(window.location.search).get('wechat');
  try {
    if (wanted !== null) window.localStorage.setItem('wechat', wanted);
    return window.localStorage.getItem('wechat') === '1';
  } catch {
    return wanted === '1';
  }
}

export function authorize(_scope: string, _state: string): Promise<string | undefined> {
  return askPerson<string | undefined>('微信登录', '浏览器里没有微信，请选择用哪个微信号登录', [
    { text: '已绑定手机的微信号', answer: 'wechat-bound', main: true },
    { text: '新的微信号', answer: 'wechat-new' },
    { text: '拒绝', answer: undefined },
  ]);
}

export async function pay({ prepayId }: WeChatPayRequest): Promise<unknown> {
  const errCode = await askPerson('微信支付', '浏览器里没有微信，请选择支付结果', [
    { text: '支付成功', answer: 0, main: true },
    { text: '失败', answer: -1 },
    { text: '取消', answer: -2 },
  ]);
  return { errCode: errCode === 0 && !(await reportPaid(String(prepayId))) ? -1 : errCode };
}

export const shareMiniProgram = ({ title }: MiniProgramCard) => share(title);
export const sharePicture = (_address: string, scene: ShareScene) => share(scene === 'session' ? '图片' : '图片到朋友圈');
export const shareLink = ({ title }: LinkCard, _scene: ShareScene) => share(title);

async function share(what: string): Promise<boolean> {
  void askPerson('分享到微信', what, [
    { text: '分享成功', answer: 0, main: true },
    { text: '取消', answer: -2 },
  ]).then((errCode) => listeners.forEach((listener) => listener({ errCode })));
  return true;
}

export function onShareResult(handler: (result: ShareResult) => void): () => void {
  listeners.add(handler);
  return () => void listeners.delete(handler);
}
