import { isWebAddress, phoneAddress } from './addresses';

/** A new tab that cannot reach back into the app. False when the browser refused it. */
export async function openExternal(url: string): Promise<boolean> {
  if (!isWebAddress(url)) return false;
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
