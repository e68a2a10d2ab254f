/** Browsers take no pictures of a page's parts. */
export async function saveView(_view: unknown): Promise<boolean> {
  return false;
}
