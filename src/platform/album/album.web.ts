/** The browser's album is its download folder. */
export async function saveImage(address: string): Promise<boolean> {
  if (!/^(https?:|data:image\/)/i.test(address)) return false;
  try {
    const reply = await fetch(address);
    const picture = await reply.blob();
    if (!reply.ok || !picture.type.startsWith('image/')) return false;
    const link = document.createElement('a');
    link.href = URL.createObjectURL(picture);
    link.download = `picture.${picture.type.slice(6).replace(/\W.*/, '')}`;
    link.click();
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return true;
  } catch {
    return false;
  }
}
