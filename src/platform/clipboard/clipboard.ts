import { setStringAsync } from 'expo-clipboard';

/** Whether the text is on the clipboard now. Nothing to copy leaves there what was there. */
export async function copyText(text: string): Promise<boolean> {
  return text !== '' && setStringAsync(text).catch(() => false);
}
