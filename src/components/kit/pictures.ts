/* The pictures that screens share. Getters, so that a picture is looked up when it is first drawn. */
export const pictures = {
  get mainNavigation() {
    return require('../../resource/imgs/mainNavigation.png') as number;
  },
  get dailySnatch() {
    return require('../../resource/imgs/dailySnatch.png') as number;
  },
  get titleOrange() {
    return require('../../resource/imgs/titleOrange.png') as number;
  },
  get titleRed() {
    return require('../../resource/imgs/titileRed.png') as number;
  },
  get messageIcon() {
    return require('../../resource/imgs/messageIcon.png') as number;
  },
  get roundBgIcon() {
    return require('../../resource/imgs/roundBgIcon.png') as number;
  },
  get goBackWhite() {
    return require('../../resource/imgs/goBackWhite.png') as number;
  },
  get shareIcon() {
    return require('../../resource/imgs/shareIcon.png') as number;
  },
  get smallicon() {
    return require('../../resource/imgs/smallicon.png') as number;
  },
  get arrowIcon() {
    return require('../../resource/imgs/arrowIcon.png') as number;
  },
  get arrowUpIcon() {
    return require('../../resource/imgs/arrowUpIcon.png') as number;
  },
  get arrowRight() {
    return require('../../resource/imgs/arrow_right.png') as number;
  },
  get endIcon() {
    return require('../../resource/imgs/endIcon.png') as number;
  },
  get bannerZheZhao() {
    return require('../../resource/imgs/bannerZheZhao.png') as number;
  },
  get backgroundCommission() {
    return require('../../resource/imgs/backgroundCommission.png') as number;
  },
  get emptyIcon() {
    return require('../../resource/imgs/emptyIcon.png') as number;
  },
  get backgroundDetail() {
    return require('../../resource/imgs/backgroundDetail.png') as number;
  },
  get downLineIcon() {
    return require('../../resource/imgs/downLineIcon.png') as number;
  },
  get intermediateLineIcon() {
    return require('../../resource/imgs/intermediateLineIcon.png') as number;
  },
  get upLineIcon() {
    return require('../../resource/imgs/upLineIcon.png') as number;
  },
  get HotelEmploy() {
    return require('../../resource/imgs/HotelEmploy.png') as number;
  },
  get HotelAlready() {
    return require('../../resource/imgs/HotelAlready.png') as number;
  },
  get mallEmploy() {
    return require('../../resource/imgs/mallEmploy.png') as number;
  },
  get mallAlready() {
    return require('../../resource/imgs/mallAlready.png') as number;
  },
  get blankBg() {
    return require('../../resource/imgs/blankBg.png') as number;
  },
  get blankImageIcon() {
    return require('../../resource/imgs/blankImageIcon.png') as number;
  },
  get addPeople() {
    return require('../../resource/imgs/addPeople.png') as number;
  },
  get detailsIcon() {
    return require('../../resource/imgs/detailsIcon.png') as number;
  },
  get arrowRightIcon() {
    return require('../../resource/imgs/arrowRightIcon.png') as number;
  },
  get defaultHeadIcon() {
    return require('../../resource/imgs/defaultHeadIcon.png') as number;
  },
  get leveEliteIcon() {
    return require('../../resource/imgs/leveEliteIcon.png') as number;
  },
  get arrowLeftIcon() {
    return require('../../resource/imgs/arrowLeftIcon.png') as number;
  },
  get descriptionIcon() {
    return require('../../resource/imgs/descriptionIcon.png') as number;
  },
  get arrowDown() {
    return require('../../resource/imgs/arrow_down.png') as number;
  },
  get giftEmpty() {
    return require('../../resource/imgs/giftEmpty.png') as number;
  },
  get alreadyIcon() {
    return require('../../resource/imgs/alreadyIcon.png') as number;
  },
  get expiredIcon() {
    return require('../../resource/imgs/expiredIcon.png') as number;
  },
  get successIcon() {
    return require('../../resource/imgs/successIcon.png') as number;
  },
  get inviteRule() {
    return require('../../resource/imgs/inviteRule.png') as number;
  },
  get ruleCloseIcon() {
    return require('../../resource/imgs/ruleCloseIcon.png') as number;
  },
  get arrowRightWhite() {
    return require('../../resource/imgs/arrowRightWhite.png') as number;
  },
  get oneKeyIcon() {
    return require('../../resource/imgs/oneKeyIcon.png') as number;
  },
  get arrowRightBlack() {
    return require('../../resource/icons/arrow_right_dark.png') as number;
  },
  get messEmpty() {
    return require('../../resource/imgs/messEmpty.png') as number;
  },
  get peopleIcon() {
    return require('../../resource/imgs/peopleIcon.png') as number;
  },
  get CalculatorIcon() {
    return require('../../resource/imgs/CalculatorIcon.png') as number;
  },
  get arrowLeft() {
    return require('../../resource/imgs/arrow_left.png') as number;
  },
  get memberBg() {
    return require('../../resource/imgs/member_bg2.png') as number;
  },
  get lineIcon() {
    return require('../../resource/imgs/line_ff_icon.png') as number;
  },
  get messageBlack() {
    return require('../../resource/imgs/messageBlack.png') as number;
  },
  get starIcon() {
    return require('../../resource/imgs/starIcon.png') as number;
  },
  get redIcon() {
    return require('../../resource/imgs/icon2.png') as number;
  },
  get flagIcon() {
    return require('../../resource/imgs/flagIcon.png') as number;
  },
  get aircraftIcon() {
    return require('../../resource/imgs/aircraftIcon.png') as number;
  },
  get restaurantIcon() {
    return require('../../resource/imgs/restaurantIcon.png') as number;
  },
  get HotelSmallIcon() {
    return require('../../resource/imgs/HotelSmallIcon.png') as number;
  },
  get searchPosition() {
    return require('../../resource/imgs/searchPosition.png') as number;
  },
  get searchCameraIcon() {
    return require('../../resource/imgs/searchCameraIcon.png') as number;
  },
  get arrowDownIconBlack() {
    return require('../../resource/imgs/arrowDownIconBlack.png') as number;
  },
  get popularTextIcon() {
    return require('../../resource/imgs/popularTextIcon.png') as number;
  },
  get laderIcon() {
    return require('../../resource/imgs/laderIcon.png') as number;
  },
  get adultIcon() {
    return require('../../resource/imgs/adultIcon.png') as number;
  },
  get customizeIcon() {
    return require('../../resource/imgs/customizeIcon.png') as number;
  },
  get visaIcon() {
    return require('../../resource/imgs/visaIcon.png') as number;
  },
  get adultTextIcon() {
    return require('../../resource/imgs/adultTextIcon.png') as number;
  },
  get adultTextIcon2() {
    return require('../../resource/imgs/adultTextIcon2.png') as number;
  },
  get arrowRightIconBlack() {
    return require('../../resource/imgs/arrowRightIconBlack.png') as number;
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
  get VIPIcon() {
    return require('../../resource/imgs/VIPIcon.png') as number;
  },
  get leftPoint() {
    return require('../../resource/imgs/leftPoint.png') as number;
  },
  get rightPoint() {
    return require('../../resource/imgs/rightPoint.png') as number;
  },
  get straightwayIcon() {
    return require('../../resource/imgs/straightwayIcon.png') as number;
  },
  get virtualLine() {
    return require('../../resource/imgs/virtualLine.png') as number;
  },
  get buttonIcon() {
    return require('../../resource/imgs/buttonIcon.png') as number;
  },
  get alreadyOpenIcon() {
    return require('../../resource/imgs/alreadyOpenIcon.png') as number;
  },
  get alreadyOpenIcon2() {
    return require('../../resource/imgs/alreadOpenIcon2.png') as number;
  },
  get customMadeIcon2() {
    return require('../../resource/imgs/customMadeIcon2.png') as number;
  },
  get visaHeadIcon() {
    return require('../../resource/imgs/visaHeadIcon.png') as number;
  },
  get alreadReceive() {
    return require('../../resource/imgs/alreadReceive.png') as number;
  },
  get likeIcon() {
    return require('../../resource/imgs/likeIcon.png') as number;
  },
  get attentionIcon() {
    return require('../../resource/imgs/attentionIcon.png') as number;
  },
  get attentionalIcon() {
    return require('../../resource/imgs/attentionalIcon.png') as number;
  },
  get likeHeadIcon() {
    return require('../../resource/imgs/likeHeadIcon.png') as number;
  },
  get backgroundLeaderIcon() {
    return require('../../resource/imgs/backgroundLeaderIcon.png') as number;
  },
  get crownIcon() {
    return require('../../resource/imgs/crownIcon.png') as number;
  },
  get notLike() {
    return require('../../resource/imgs/notLike.png') as number;
  },
  get copyIcon() {
    return require('../../resource/imgs/copyIcon.png') as number;
  },
  get AvailableIcon() {
    return require('../../resource/imgs/AvailableIcon.png') as number;
  },
  get bgBalnce() {
    return require('../../resource/imgs/bgBalnce.png') as number;
  },
  get WechatIMG193() {
    return require('../../resource/imgs/WechatIMG193.png') as number;
  },
  get shareLotteryIcon() {
    return require('../../resource/imgs/shareLotteryIcon.png') as number;
  },
  get continueIcon() {
    return require('../../resource/imgs/continueIcon.png') as number;
  },
  get notGiftIcon() {
    return require('../../resource/imgs/notGiftIcon.png') as number;
  },
  get goLotteryIcon() {
    return require('../../resource/imgs/goLotteryIcon.png') as number;
  },
  get everydayIcon() {
    return require('../../resource/imgs/everydayIcon.png') as number;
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
  get lotteryItemIcon() {
    return require('../../resource/imgs/lotteryItemIcon.png') as number;
  },
  get memberCardShare() {
    return require('../../resource/imgs/member_card_share.png') as number;
  },
  get LineHelp() {
    return require('../../resource/icons/help.png') as number;
  },
  get arrowOrangeLeft() {
    return require('../../resource/imgs/arrow_orange_left.png') as number;
  },
  get topingIcon() {
    return require('../../resource/imgs/topingIcon.png') as number;
  },
  get memberPriceIcon() {
    return require('../../resource/imgs/memberPriceIcon.png') as number;
  },
  get lineCollection() {
    return require('../../resource/imgs/WechatIMG2.png') as number;
  },
  get lineCollect() {
    return require('../../resource/imgs/WechatIMG1.png') as number;
  },
  get notContainIcon() {
    return require('../../resource/imgs/notContainIcon.png') as number;
  },
  get containIcon() {
    return require('../../resource/imgs/containIcon.png') as number;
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
  get memberSpecialIcon() {
    return require('../../resource/imgs/memberSpecialIcon.png') as number;
  },
  get leaderHeadIcon() {
    return require('../../resource/imgs/leaderHeadIcon.png') as number;
  },
  get arrow_right_light() {
    return require('../../resource/imgs/arrow_right_light.png') as number;
  },
  get memberIconName() {
    return require('../../resource/imgs/memberIconName.png') as number;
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
  get smgIcon() {
    return require('../../resource/imgs/xiaoxi.png') as number;
  },
  get locationLine() {
    return require('../../resource/imgs/locationLine.png') as number;
  },
  get zanBlack() {
    return require('../../resource/imgs/zanBlack.png') as number;
  },
  get downloadBlack() {
    return require('../../resource/imgs/downloadBlack.png') as number;
  },
  get featuredTitleIcon() {
    return require('../../resource/imgs/featuredTitleIcon.png') as number;
  },
  get filterUpGrayIcon() {
    return require('../../resource/imgs/shop/filterUpGrayIcon.png') as number;
  },
  get filterUpPowderIcon() {
    return require('../../resource/imgs/shop/filterUpPowderIcon.png') as number;
  },
  get filterDownGrayIcon() {
    return require('../../resource/imgs/shop/filterDownGrayIcon.png') as number;
  },
  get filterDownPowderIcon() {
    return require('../../resource/imgs/shop/filterDownPowderIcon.png') as number;
  },
  get filterLineIcon() {
    return require('../../resource/imgs/shop/filterLineIcon.png') as number;
  },
  get close() {
    return require('../../resource/imgs/close.png') as number;
  },
  get closeCircle() {
    return require('../../resource/imgs/closeCircle.png') as number;
  },
  get defaultAvatar() {
    return require('../../resource/imgs/userCenter/userAvatarDefault.png') as number;
  },
  get search() {
    return require('../../resource/imgs/mall/search.png') as number;
  },
  get aliPay() {
    return require('../../resource/imgs/checkout/aliPay.png') as number;
  },
  get weChatPay() {
    return require('../../resource/imgs/checkout/weChatPay.png') as number;
  },
  get chosen() {
    return require('../../resource/imgs/paySelected.png') as number;
  },
  get notChosen() {
    return require('../../resource/imgs/payUnselect.png') as number;
  },
};
