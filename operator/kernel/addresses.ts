/** Where the app's base addresses lie on this server; put one in front of a path constant. */
export const at = {
  /** `BaseUrl` */
  main: '/main/app/',
  /** `BaseUrlWithoutApp` */
  mainRoot: '/main/',
  /** `ShopBaseUrl` and `LunvikShopBaseUrl` */
  shop: '/shop/',
  /** `NewHotelBaseUrl` */
  hotel: '/hotel/app/',
  /** `NewBaseUrl` */
  tour: '/tour/',
  /** `BaseLeaderUrl` */
  leader: '/leader/',
  /** `UploadBaseUrl` */
  upload: '/upload/',
  /** Pages for a browser or web view */
  web: '/web/',
} as const;

/** Some path constants begin with a slash, others end in "?": both are only ways of writing. */
export function tidyPath(path: string): string {
  return (path.split('?')[0] ?? '').replace(/\/{2,}/g, '/');
}

const ownAddress = /(["'(])\/(pictures|web)\//g;

/** The app may run on another origin, so addresses of this server leave it complete. */
export function completeAddresses(json: string, origin: string): string {
  return json.replace(ownAddress, (_match, before: string, root: string) => `${before}${origin}/${root}/`);
}
