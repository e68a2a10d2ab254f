import type { NativeJumpPayload } from '../../platform/nativeEvents/types';
import type { AppStore } from '../session/AppStore';

export type Place = {
  latitude?: number;
  longitude?: number;
  city?: string;
  address?: string;
  [field: string]: unknown;
};

/** Every event of the app with what it carries. */
export type AppEvents = {
  DEVICE_EVENT_USER_LOGIN_CHANGE: boolean;
  DEVICE_EVENT_USER_LOGINED: void;
  DEVICE_EVENT_USER_LOGOUT: void;
  DEVICE_EVENT_USER_FIRST_LOGIN: void;
  setLogin: { isLogin: boolean; appStore?: AppStore | null };

  setReaded: void;
  shareSuccess: void;
  setChargeSuccess: { orderNo: string };
  newMemberDetails: void;

  /** Carries a tab's own number; the switchNavBar events count positions on the bar. */
  lookPrePage: number | string | undefined;
  switchNavBar_0: void;
  switchNavBar_1: void;
  switchNavBar_2: void;
  switchNavBar_3: void;
  switchNavBar_4: void;
  switchHotel: void;
  switchLineHome: void;
  switchVeskShop: void;
  registerSuccess: void;
  learnMore: void;
  recharge: void;

  refreshShopCart: void;
  /** Another tab of the shell came on show; carries its number. */
  tabChange: number;
  changeLocation: Place;
  UserInfoLoaded: void;
  shareMemberCard: void;
  bankData: Record<string, unknown>;
  leaderList: void;
  /** Receipt of an order was confirmed. */
  ConfirmGoods: { orderNo?: string };
  reloadFlashTimeData: void;
  EVENT_CHANGE_COLLECT_STATE: void;
  closeLogin: void;
  setBuySuccess: void;

  share: NativeJumpPayload;
  sendValue: NativeJumpPayload;
  'SendMessageToWX.Resp': { errCode?: number };
};

export type EventName = keyof AppEvents;
