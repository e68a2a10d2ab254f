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

export async function callPhone(number: string): Promise<boolean> {
  const address = phoneAddress(number);
  if (address) window.location.href = address;
  return address !== undefined;
}

/** A page cannot open the browser's settings. */
export function openAppSettings(): void {}
