/** Browsers refuse without a tap, and on pages without a safe connection. */
export async function copyText(text: string): Promise<boolean> {
  if (text === '' || !navigator.clipboard) return false;
  return navigator.clipboard.writeText(text).then(
    () => true,
    () => false,
  );
}
