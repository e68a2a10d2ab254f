import { settings } from '../env/settings';

export const BaseUrlWithoutApp = settings.mainRoot;
export const BaseUrl = settings.mainRoot + 'app/';
export const TestLineBaseUrl = BaseUrl;
export const HotelBaseUrl = settings.mainRoot + 'hotelApp/';
export const TestHotelBaseUrl2 = HotelBaseUrl;
export const LunvikShopBaseUrl = settings.shopRoot;
export const ShopBaseUrl = LunvikShopBaseUrl;
export const NewHotelBaseUrl = settings.hotelRoot + 'app/';
export const NewBaseUrl = settings.tourRoot;
export const BaseLeaderUrl = settings.leaderRoot;
export const UploadBaseUrl = settings.uploadRoot;
export const TestBaseUrl = settings.testRoot + 'app/';

const signedRoots = [
  settings.mainRoot,
  settings.shopRoot,
  settings.hotelRoot,
  settings.tourRoot,
  settings.leaderRoot,
  settings.uploadRoot,
];

/** Only these addresses may see a signature or a member's token. */
export function isOperatorAddress(url: string): boolean {
  return signedRoots.some((root) => url.startsWith(root));
}
