import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, glyph, icon, ink, paint, pill, stamp, text, type Pictures } from './art';
import {
  arrow,
  bar,
  button,
  card,
  header,
  heading,
  medal,
  node,
  result,
  round,
  sex,
  ticket,
  triangle,
  voucher,
} from './parts';
import { object, scene } from './scenes';

export const shared: Pictures = {
  'imgs/mainNavigation.png': header(375, 88, 'orangeAcross'),
  'imgs/dailySnatch.png': heading('每日抢购', ink.accent),
  'imgs/titleOrange.png': bar('orangeDown'),
  'imgs/titileRed.png': bar('red'),
  'imgs/messageIcon.png': icon('message-circle-more', 22, ink.white),
  'imgs/messageBlack.png': icon('message-circle-more', 22, ink.text),
  'imgs/xiaoxi.png': icon('bell', 22, ink.text),
  'imgs/share/chat.png': badge('message-circle-more', 48, 'green'),
  'imgs/share/moments.png': badge('aperture', 48, 'blue'),
  'imgs/share/poster.png': badge('image', 48, 'orange'),
  'imgs/share/save.png': badge('download', 48, 'orange'),
  'imgs/roundBgIcon.png': round(32, '', '#00000066'),
  'imgs/goBackWhite.png': arrow('left', ink.white),
  'imgs/shareIcon.png': icon('share-2', 22, ink.text),
  'imgs/smallicon.png': {
    width: 12,
    height: 12,
    body: shape('M6 0Q7 5 12 6Q7 7 6 12Q5 7 0 6Q5 5 6 0Z', ink.gold),
  },
  'imgs/arrowIcon.png': arrow('down', ink.grey, 0.75),
  'imgs/arrowUpIcon.png': arrow('up', ink.grey, 0.75),
  'imgs/arrow_right.png': arrow('right', '#B3B3B3'),
  'imgs/arrow_left.png': arrow('left', ink.text),
  'imgs/arrow_down.png': arrow('down', ink.grey),
  'imgs/arrowLeftIcon.png': arrow('left', ink.grey),
  'imgs/arrowRightIcon.png': arrow('right', ink.grey),
  'imgs/arrowRightWhite.png': arrow('right', ink.white),
  'imgs/arrowRightIconBlack.png': arrow('right', ink.text),
  'imgs/arrowDownIconBlack.png': arrow('down', ink.text),
  'imgs/arrow_orange_left.png': arrow('left', ink.orange),
  'imgs/arrow_right_light.png': arrow('right', ink.pale),
  'icons/arrow_right_dark.png': arrow('right', ink.text),
  'imgs/endIcon.png': stamp('已结束', ink.grey),
  'imgs/bannerZheZhao.png': {
    width: 375,
    height: 90,
    scale: 1,
    body: `<linearGradient id="shade" x2="0" y2="1"><stop stop-opacity="0"/><stop offset="1" stop-opacity=".55"/></linearGradient>${rect(0, 0, 375, 90, 'url(#shade)')}`,
  },
  'imgs/backgroundCommission.png': header(375, 200, 'orange'),
  'imgs/backgroundDetail.png': header(375, 140, 'orange'),
  'imgs/emptyIcon.png': scene('wallet', 162, 126),
  'imgs/giftEmpty.png': scene('gift', 162, 126),
  'imgs/messEmpty.png': scene('bubble', 162, 126),
  'imgs/notGiftIcon.png': scene('gift', 200, 160),
  'imgs/successIcon.png': scene('done', 162, 126),
  'imgs/linePaySuccsessIcon.png': result(true),
  'imgs/orderFailure.png': result(false),
  'imgs/upLineIcon.png': node(false, true),
  'imgs/intermediateLineIcon.png': node(true, true),
  'imgs/downLineIcon.png': node(true, false),
  'imgs/HotelEmploy.png': voucher('hotel', true),
  'imgs/HotelAlready.png': voucher('hotel', false),
  'imgs/mallEmploy.png': voucher('shopping-bag', true),
  'imgs/mallAlready.png': voucher('shopping-bag', false),
  'imgs/blankBg.png': card(345, 160),
  'imgs/blankImageIcon.png': scene('lens', 120, 120),
  'imgs/addPeople.png': icon('user-round-plus', 22, ink.orange),
  'imgs/detailsIcon.png': icon('receipt-text', 20, ink.orange),
  'imgs/defaultHeadIcon.png': round(
    64,
    `<clipPath id="h"><circle cx="32" cy="32" r="32"/></clipPath><g clip-path="url(#h)"><g transform="translate(8 12)">${object('person', 48).body}</g></g>`,
    paint('cream'),
  ),
  'imgs/leveEliteIcon.png': pill('精英', 36, 16, paint('goldDeep')),
  'imgs/descriptionIcon.png': icon('circle-question-mark', 16, ink.grey),
  'icons/help.png': icon('circle-question-mark', 16, ink.grey),
  'imgs/alreadyIcon.png': stamp('已使用', ink.grey, 64),
  'imgs/expiredIcon.png': stamp('已过期', ink.grey, 64),
  'imgs/alreadReceive.png': stamp('已领取', ink.orange, 64),
  'imgs/notPrize.png': stamp('未中奖', ink.grey),
  'imgs/alreadyPrize.png': stamp('已中奖', ink.red),
  'imgs/notUse.png': stamp('未使用', ink.orange),
  'imgs/alreadyExpired.png': stamp('已过期', ink.grey),
  'imgs/GroupSuccess.png': stamp('拼团成功', ink.red),
  'imgs/inviteRule.png': {
    width: 68,
    height: 26,
    body:
      shape('M13 0H68V26H13A13 13 0 0 1 13 0Z', paint('orangeAcross')) +
      text(39, 13, '活动规则', 11.5, ink.white),
  },
  'imgs/ruleCloseIcon.png': icon('circle-x', 36, ink.white, { stroke: 1.3 }),
  'imgs/oneKeyIcon.png': {
    width: 76,
    height: 26,
    body: rect(0, 0, 76, 26, ink.white, 13) + text(38, 13, '一键转出', 13, ink.deep),
  },
  'imgs/peopleIcon.png': icon('users-round', 18, ink.grey),
  'imgs/CalculatorIcon.png': icon('calculator', 20, ink.orange),
  'imgs/member_bg2.png': {
    width: 345,
    height: 190,
    body:
      rect(0, 0, 345, 190, paint('night'), 14) +
      circle(300, 20, 90, '#F8D58E', 'opacity=".08"') +
      circle(330, 120, 70, '#F8D58E', 'opacity=".07"') +
      glyph('crown', 96, '#F8D58E', { x: 226, y: 60, stroke: 1, fill: '#F8D58E22' }),
  },
  'imgs/line_ff_icon.png': { width: 2, height: 20, body: rect(0.5, 0, 1, 20, ink.white) },
  'imgs/starIcon.png': icon('star', 14, ink.gold, { fill: ink.gold }),
  'imgs/icon2.png': round(8, '', ink.red),
  'imgs/flagIcon.png': icon('flag', 16, ink.orange),
  'imgs/aircraftIcon.png': icon('plane', 16, ink.orange),
  'imgs/restaurantIcon.png': icon('utensils', 16, ink.orange),
  'imgs/HotelSmallIcon.png': icon('bed-double', 16, ink.orange),
  'imgs/searchPosition.png': icon('map-pin', 16, ink.grey),
  'imgs/locationLine.png': icon('map-pin', 16, ink.orange),
  'imgs/searchCameraIcon.png': icon('camera', 18, ink.grey),
  'imgs/popularTextIcon.png': heading('热门推荐'),
  'imgs/featuredTitleIcon.png': heading('精选推荐'),
  'imgs/adultTextIcon.png': heading('达人推荐'),
  'imgs/adultTextIcon2.png': heading('达人攻略'),
  'imgs/laderIcon.png': badge('flag-triangle-right', 44, 'orange'),
  'imgs/adultIcon.png': badge('award', 44, 'goldDeep'),
  'imgs/customizeIcon.png': badge('pencil-ruler', 44, 'teal'),
  'imgs/visaIcon.png': badge('book-user', 44, 'blue'),
  'imgs/customMadeIcon2.png': {
    ...header(375, 150, 'teal'),
    body:
      header(375, 150, 'teal').body +
      text(120, 66, '私人定制', 30, ink.white) +
      text(120, 98, '您的旅行 由您做主', 14, ink.white) +
      glyph('palmtree', 84, ink.white, { x: 252, y: 30, stroke: 1.3 }),
  },
  'imgs/visaHeadIcon.png': {
    ...header(375, 150, 'blue'),
    body:
      header(375, 150, 'blue').body +
      text(120, 66, '签证办理', 30, ink.white) +
      text(120, 98, '材料清晰 进度可查', 14, ink.white) +
      glyph('book-user', 84, ink.white, { x: 252, y: 30, stroke: 1.3 }),
  },
  'imgs/versionBg.png': { ...header(375, 812, 'orange'), scale: 2 },
  'imgs/womanIcon.png': sex('venus', 'pink'),
  'imgs/manIcon.png': sex('mars', 'blue'),
  'imgs/levelIcon.png': medal('V', 19),
  'imgs/VIPIcon.png': pill('VIP', 32, 15, paint('goldDeep')),
  'imgs/leftPoint.png': {
    width: 26,
    height: 6,
    body:
      circle(3, 3, 1, ink.orange, 'opacity=".4"') +
      circle(11, 3, 1.8, ink.orange, 'opacity=".7"') +
      circle(21, 3, 2.8, ink.orange),
  },
  'imgs/rightPoint.png': {
    width: 26,
    height: 6,
    body:
      circle(23, 3, 1, ink.orange, 'opacity=".4"') +
      circle(15, 3, 1.8, ink.orange, 'opacity=".7"') +
      circle(5, 3, 2.8, ink.orange),
  },
  'imgs/straightwayIcon.png': button('立即领取', 100, 32),
  'imgs/virtualLine.png': {
    width: 345,
    height: 1,
    body: line('M0 .5H345', '#D8D8D8', 1, 'stroke-dasharray="4 4"'),
  },
  'imgs/buttonIcon.png': { width: 315, height: 44, body: rect(0, 0, 315, 44, paint('orangeAcross'), 22) },
  'imgs/alreadyOpenIcon.png': pill('已开通', 54, 20, paint('goldDeep')),
  'imgs/alreadOpenIcon2.png': stamp('已开通', '#D9973F', 64),
  'imgs/likeIcon.png': icon('thumbs-up', 16, '#1F7FAE', { fill: '#1F7FAE33' }),
  'imgs/notLike.png': icon('thumbs-up', 16, '#666666'),
  'imgs/zanBlack.png': icon('thumbs-up', 18, ink.text),
  'imgs/downloadBlack.png': icon('download', 18, ink.text),
  'imgs/likeHeadIcon.png': icon('heart', 14, ink.accent, { fill: ink.accent }),
  'imgs/attentionIcon.png': icon('plus', 12, '#FFB500', { stroke: 2.8 }),
  'imgs/attentionalIcon.png': icon('check', 12, '#B3B3B3', { stroke: 2.8 }),
  'imgs/backgroundLeaderIcon.png': {
    width: 345,
    height: 45,
    body: shape('M16 7L22 0L28 7H341Q345 7 345 11V41Q345 45 341 45H4Q0 45 0 41V11Q0 7 4 7Z', '#F5F5F5'),
  },
  'imgs/crownIcon.png': icon('crown', 20, '#D9973F', { fill: '#F8D58E' }),
  'imgs/copyIcon.png': icon('copy', 16, ink.grey),
  'imgs/AvailableIcon.png': pill('可用', 36, 16, paint('green')),
  'imgs/bgBalnce.png': {
    ...header(345, 150, 'orange'),
    body: `<clipPath id="b"><rect width="345" height="150" rx="12"/></clipPath><g clip-path="url(#b)">${header(345, 150, 'orange').body}</g>`,
  },
  'imgs/WechatIMG193.png': {
    ...header(375, 200, 'red'),
    body:
      header(375, 200, 'red').body +
      text(130, 84, '分享好友', 32, ink.white) +
      text(130, 122, '一起来抽奖 惊喜天天有', 15, ink.white) +
      `<g transform="translate(236 44)">${object('gift', 112).body}</g>`,
  },
  'imgs/shareLotteryIcon.png': pill('分享好友', 150, 40, paint('gold'), ink.brown),
  'imgs/continueIcon.png': button('继续抽奖'),
  'imgs/goLotteryIcon.png': button('去抽奖', 140, 40),
  'imgs/everydayIcon.png': {
    width: 210,
    height: 49,
    body:
      rect(0, 4, 210, 45, '#C93A1E', 22.5) +
      rect(0, 0, 210, 45, paint('red'), 22.5) +
      rect(14, 5, 182, 12, ink.white, 6, 'opacity=".16"'),
  },
  'imgs/lotteryItemIcon.png': card(345, 132),
  'imgs/member_card_share.png': badge('share-2', 30, 'goldDeep'),
  'imgs/topingIcon.png': pill('置顶', 32, 16, paint('red')),
  'imgs/memberPriceIcon.png': pill('会员价', 42, 15, paint('night'), '#F8D58E'),
  'imgs/memberSpecialIcon.png': pill('会员专享', 56, 17, paint('night'), '#F8D58E'),
  'imgs/memberIconName.png': pill('Dovi会员', 62, 18, paint('night'), '#F8D58E'),
  'imgs/memberLineIcon.png': round(
    18,
    glyph('stamp', 11, ink.white, { x: 3.5, y: 3.2, stroke: 2.2 }),
    paint('orange'),
  ),
  'imgs/WechatIMG1.png': icon('heart', 22, ink.text),
  'imgs/WechatIMG2.png': icon('heart', 22, ink.red, { fill: ink.red }),
  'imgs/notContainIcon.png': icon('circle-x', 16, ink.grey),
  'imgs/containIcon.png': icon('circle-check', 16, ink.green),
  'imgs/couponIcon.png': {
    width: 100,
    height: 64,
    body:
      `<g transform="scale(1)">${ticket(100, 64, 24, paint('peach')).body}</g>` +
      rect(30, 8, 62, 48, ink.white, 5, 'opacity=".75"'),
  },
  'imgs/leaderHeadIcon.png': pill('领队', 36, 16, paint('orangeAcross')),
  'imgs/RegimentalCommander.png': pill('团长', 44, 16, paint('red')),
  'imgs/shop/filterUpGrayIcon.png': triangle('up', '#C4C4C4'),
  'imgs/shop/filterDownGrayIcon.png': triangle('down', '#C4C4C4'),
  'imgs/shop/filterUpPowderIcon.png': triangle('up', ink.accent),
  'imgs/shop/filterDownPowderIcon.png': triangle('down', ink.accent),
  'imgs/shop/filterLineIcon.png': { width: 1, height: 16, body: rect(0, 0, 1, 16, '#E3E4E6') },
};
