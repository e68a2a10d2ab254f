/** Apps that this one hands over to: payment, sharing, navigation. Phones want them declared, in app.config.ts. */
export const appSchemes = ['weixin', 'alipays', 'androidamap', 'iosamap', 'baidumap', 'qqmap'];
const storeSchemes = ['itms-apps', 'itms-appss', 'market'];

const schemeOf = (url: string) => /^\s*([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? '';

export const isWebAddress = (url: string) => /^\s*https?:\/\/[^\s/]/i.test(url);

/** Addresses come from servers and links, so only web pages and the few apps we hand over to may open. */
export const mayOpen = (url: string) => isWebAddress(url) || appSchemes.includes(schemeOf(url));

export const mayOpenStore = (url: string) => isWebAddress(url) || storeSchemes.includes(schemeOf(url));

/** What a phone can dial, or nothing. */
export function phoneAddress(number: string): string | undefined {
  const dialled = number.replace(/[^\d+*,]/g, '');
  return dialled ? `tel:${dialled}` : undefined;
}
