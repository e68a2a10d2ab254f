import { BaseLeaderUrl } from './hosts';

/** Whole addresses: callers use them without a base. */
export const getLeaderList = BaseLeaderUrl + 'app/user/getLeaderList/';
export const getNotLeaderList = BaseLeaderUrl + 'open/user/getLeaderList/';
export const miniQrcode = BaseLeaderUrl + 'wechat/user/getMiniQrCode/';
export const miniNotQrcode = BaseLeaderUrl + 'open/user/getMiniQrCode/';
export const briefInfo = BaseLeaderUrl + 'app/user/getBriefInfo';
export const briefNotInfo = BaseLeaderUrl + 'open/user/getBriefInfo/';
export const lineListPage = BaseLeaderUrl + 'app/line/getLineList/';
export const lineListNotPage = BaseLeaderUrl + 'open/line/getLineList/';
