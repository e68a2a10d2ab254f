/* The pictures that screens share. Getters, so that a picture is looked up when it is first drawn. */
export const pictures = {
  get emptyIcon() {
    return require('../../resource/imgs/emptyIcon.png') as number;
  },
  get blankImageIcon() {
    return require('../../resource/imgs/blankImageIcon.png') as number;
  },
  get messEmpty() {
    return require('../../resource/imgs/messEmpty.png') as number;
  },
  get flagIcon() {
    return require('../../resource/imgs/flagIcon.png') as number;
  },
  get versionBg() {
    return require('../../resource/imgs/versionBg.png') as number;
  },
  get womanIcon() {
    return require('../../resource/imgs/womanIcon.png') as number;
  },
  get manIcon() {
    return require('../../resource/imgs/manIcon.png') as number;
  },
  get levelIcon() {
    return require('../../resource/imgs/levelIcon.png') as number;
  },
  get leftPoint() {
    return require('../../resource/imgs/leftPoint.png') as number;
  },
  get rightPoint() {
    return require('../../resource/imgs/rightPoint.png') as number;
  },
  get notGiftIcon() {
    return require('../../resource/imgs/notGiftIcon.png') as number;
  },
  get notPrize() {
    return require('../../resource/imgs/notPrize.png') as number;
  },
  get alreadyPrize() {
    return require('../../resource/imgs/alreadyPrize.png') as number;
  },
  get notUse() {
    return require('../../resource/imgs/notUse.png') as number;
  },
  get alreadyExpired() {
    return require('../../resource/imgs/alreadyExpired.png') as number;
  },
  get couponIcon() {
    return require('../../resource/imgs/couponIcon.png') as number;
  },
  get linePaySuccsessIcon() {
    return require('../../resource/imgs/linePaySuccsessIcon.png') as number;
  },
  get orderFailure() {
    return require('../../resource/imgs/orderFailure.png') as number;
  },
  get memberLineIcon() {
    return require('../../resource/imgs/memberLineIcon.png') as number;
  },
  get RegimentalCommander() {
    return require('../../resource/imgs/RegimentalCommander.png') as number;
  },
  get GroupSuccess() {
    return require('../../resource/imgs/GroupSuccess.png') as number;
  },
  get defaultAvatar() {
    return require('../../resource/imgs/userCenter/userAvatarDefault.png') as number;
  },
  get aliPay() {
    return require('../../resource/imgs/checkout/aliPay.png') as number;
  },
  get weChatPay() {
    return require('../../resource/imgs/checkout/weChatPay.png') as number;
  },
};
