import { settings } from './settings';

export type Edition = {
  WX_APPID: string;
  WX_OPEN_APPID: string;
  PAY_KEY: number;
  LINE_ZFB_PAY_KEY: string;
  LINE_WX_PAY_KEY: string;
  ORDER_FROM: number;
  WX_LOGIN_KEY: number;
  IMAGE_LAUNCH: () => number;
  IMAGE_X_LAUNCH: () => number;
  IMAGE_LOGIN: () => number;
};

const picture = {
  launch: () => require('../../resource/imgs/LaunchImage.png') as number,
  launchX: () => require('../../resource/imgs/LaunchImageX.png') as number,
  launch3: () => require('../../resource/imgs/LaunchImage3.png') as number,
  launchX3: () => require('../../resource/imgs/LaunchImageX3.png') as number,
  launch5: () => require('../../resource/imgs/LaunchImage5.png') as number,
  logo2: () => require('../../resource/imgs/logo_big2.png') as number,
  logo3: () => require('../../resource/imgs/logo_big3.png') as number,
  logo5: () => require('../../resource/imgs/logo_big5.png') as number,
};

export const EditionTable = {
  Selko: {
    WX_APPID: settings.sisterMiniProgramId,
    WX_OPEN_APPID: 'wx-open-selko',
    PAY_KEY: 233,
    LINE_ZFB_PAY_KEY: 'ALIPAY_BJ_B',
    LINE_WX_PAY_KEY: 'WX_BJ_B',
    ORDER_FROM: 1,
    WX_LOGIN_KEY: 116,
    IMAGE_LAUNCH: picture.launch,
    IMAGE_X_LAUNCH: picture.launchX,
    IMAGE_LOGIN: picture.logo2,
  },
  Orvane: {
    WX_APPID: settings.sisterMiniProgramId,
    WX_OPEN_APPID: 'wx-open-orvane',
    PAY_KEY: 231,
    LINE_ZFB_PAY_KEY: 'ALIPAY_BJ_A',
    LINE_WX_PAY_KEY: 'WX_BJ_A',
    ORDER_FROM: 3,
    WX_LOGIN_KEY: 115,
    IMAGE_LAUNCH: picture.launch,
    IMAGE_X_LAUNCH: picture.launchX,
    IMAGE_LOGIN: picture.logo2,
  },
  Brantis: {
    WX_APPID: settings.sisterMiniProgramId,
    WX_OPEN_APPID: 'wx-open-brantis',
    PAY_KEY: 230,
    LINE_ZFB_PAY_KEY: 'ALIPAY_BJ',
    LINE_WX_PAY_KEY: 'WX_BJ',
    ORDER_FROM: 1,
    WX_LOGIN_KEY: 112,
    IMAGE_LAUNCH: picture.launch3,
    IMAGE_X_LAUNCH: picture.launchX3,
    IMAGE_LOGIN: picture.logo3,
  },
  Quilo: {
    WX_APPID: settings.quiloMiniProgramId,
    WX_OPEN_APPID: settings.wechatOpenId,
    PAY_KEY: 235,
    LINE_ZFB_PAY_KEY: 'ALIPAY_BJ',
    LINE_WX_PAY_KEY: 'WX_BJ',
    ORDER_FROM: 1,
    WX_LOGIN_KEY: 119,
    IMAGE_LAUNCH: picture.launch5,
    IMAGE_X_LAUNCH: picture.launch5,
    IMAGE_LOGIN: picture.logo5,
  },
} satisfies Record<string, Edition>;

export const AppName = 'Quilo';

export const {
  WX_APPID,
  WX_OPEN_APPID,
  PAY_KEY,
  LINE_ZFB_PAY_KEY,
  LINE_WX_PAY_KEY,
  ORDER_FROM,
  WX_LOGIN_KEY,
  IMAGE_LAUNCH,
  IMAGE_X_LAUNCH,
  IMAGE_LOGIN,
} = EditionTable[AppName] as Edition;

export const IS_SHOW_WX_MINI: boolean = true;
export const IS_SHOW_DAREN: boolean = false;
