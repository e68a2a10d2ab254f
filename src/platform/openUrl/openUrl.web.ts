import { askPerson } from '../standInBox/standInBox';
import { isWebAddress, phoneAddress } from './addresses';

/** Browsers refuse a tab that comes too long after the touch, as after a slow answer; another touch opens it. */
export async function openExternal(url: string): Promise<boolean> {
  if (!isWebAddress(url)) return false;
  if (openTab(url)) return true;
  const wanted = await askPerson('打开新页面', '浏览器拦截了即将打开的页面，请点击继续', [
    { text: '继续', answer: true, main: true },
    { text: '取消', answer: false },
  ]);
  return wanted && openTab(url);
}

/** A new tab that cannot reach back into the app. False when the browser refused it. */
function openTab(url: string): boolean {
  const tab = window.open('', '_blank');
  if (!tab) return false;
  tab.opener = null;
  tab.location.href = url.trim();
  return true;
}

export const openStore = openExternal;

/** A browser cannot tell which apps are installed, so it offers none. */
export async function canOpen(url: string): Promise<boolean> {
  return isWebAddress(url);
}

/** Many computers do nothing at all with a phone number, so that it is shown as well. */
export async function callPhone(number: string): Promise<boolean> {
  const address = phoneAddress(number);
  if (!address) return false;
  const dials = await askPerson('拨打电话', number, [
    { text: '拨打', answer: true, main: true },
    { text: '取消', answer: false },
  ]);
  if (dials) window.location.href = address;
  return true;
}

/** A page cannot open the browser's settings. */
export function openAppSettings(): void {}
