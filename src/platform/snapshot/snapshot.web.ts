/** Browsers take no pictures of a page's parts. */
export async function takeSnapshot(_view: unknown): Promise<string | undefined> {
  return undefined;
}
