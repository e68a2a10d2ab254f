import { Linking } from 'react-native';

import { mayOpen, mayOpenStore, phoneAddress } from './addresses';

const open = (url: string) =>
  Linking.openURL(url.trim()).then(
    () => true,
    () => false,
  );

/** Opens a web address or a known app. False when it may not, or cannot, be opened. */
export async function openExternal(url: string): Promise<boolean> {
  return mayOpen(url) && open(url);
}

/** Like `openExternal`, for the page this app is updated from. */
export async function openStore(url: string): Promise<boolean> {
  return mayOpenStore(url) && open(url);
}

export async function canOpen(url: string): Promise<boolean> {
  return mayOpen(url) && Linking.canOpenURL(url.trim()).catch(() => false);
}

/** The phone asks before it dials. */
export async function callPhone(number: string): Promise<boolean> {
  const address = phoneAddress(number);
  return address !== undefined && open(address);
}

/** Where the user can allow the app what was denied. */
export function openAppSettings(): void {
  Linking.openSettings().catch(() => undefined);
}
