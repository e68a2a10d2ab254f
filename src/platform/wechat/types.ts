/** A chat, or the circle of friends. */
export type ShareScene = 'session' | 'timeline';

/** A mini-program page as a card in a chat. */
export type MiniProgramCard = {
  openAppId: string;
  /** Opened where mini-programs cannot be. */
  webpageUrl: string;
  path: string;
  title: string;
  desc: string;
  picture: string;
  /** The mini-program's account id. */
  userName: string;
};

export type LinkCard = { webpageUrl: string; title: string; description: string; thumbImage: string };

export type WeChatPayRequest = {
  partnerId: unknown;
  prepayId: unknown;
  nonceStr: unknown;
  timeStamp: unknown;
  package: unknown;
  sign: unknown;
};

export type ShareResult = { errCode?: number };
