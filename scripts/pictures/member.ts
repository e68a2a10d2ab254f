/*
 * Gathers the membership pictures in one table of output paths. Small builders make the families
 * that differ only in colour, number or words, such as ranking medals, card heads and step-by-step
 * guides; single cards are composed by hand, and some pictures are read from drawings on disk.
 * Each builder returns a size with a body of SVG markup, so one picture's body can be nested in
 * another. Where a body brings its own outer size, that size has to be rewritten to match the
 * picture's.
 */
import { memberRight } from '../../operator/pictures/membership';
import { qrCode } from '../../operator/pictures/qrCode';
import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, glyph, group, ink, paint, text, type Picture, type Pictures } from './art';
import { object, scene, things, type Thing } from './scenes';
import { drawn } from './drawn';

const amber = '#F8D58E';

/**
 * The ground and its decoration are clipped to the rounded card because they run past it: the
 * first circle reaches x 430 on a card 345 wide. The crown and the name fit inside and stay
 * outside the clip. The credit card below uses the same clip id, so the two bodies must not be
 * joined in one SVG without renaming it.
 */
const cardBack: Picture = {
  width: 345,
  height: 205,
  body:
    `<clipPath id="c"><rect width="345" height="205" rx="14"/></clipPath><g clip-path="url(#c)">` +
    rect(0, 0, 345, 205, paint('night')) +
    circle(320, 10, 110, amber, 'opacity=".08"') +
    circle(40, 215, 90, amber, 'opacity=".06"') +
    line('M-10 60Q120 10 355 52', amber, 0.8, 'opacity=".4"') +
    line('M-10 70Q140 14 355 66', amber, 0.8, 'opacity=".25"') +
    '</g>' +
    glyph('crown', 20, amber, { x: 18, y: 13, fill: amber }) +
    `<g transform="translate(78 0)">${text(0, 23, 'Dovi会员', 16, amber)}</g>`,
};

/**
 * Both sides share one drawing. The right one is mirrored by x to 18 - x, so the line from 1 to 10
 * lands at 17 to 8 and the diamond's tip moves from 17 to 1. The shift equals the width and has to
 * change with it.
 */
const flourish = (left: boolean): Picture => {
  const body = line('M1 4.5H10', '#D9973F', 1.4) + shape('M14 1L17 4.5L14 8L11 4.5Z', '#D9973F');
  return {
    width: 18,
    height: 9,
    body: left ? body : `<g transform="translate(18 0) scale(-1 1)">${body}</g>`,
  };
};

/** A long page that explains something: a title, then one white card a step. */
function guide(
  height: number,
  ground: string,
  title: string,
  motto: string,
  thing: Thing,
  steps: [string, string, string][],
  foot = 0,
): Picture {
  // Just below the round backdrop of the header drawing, whose lower edge is at 160 + 62 * 1.05,
  // about 225.
  const top = 232;
  // Shares the height left below the header, after a margin of 24 and the optional foot, evenly
  // among the steps. A height of 586 with three steps gives 110 each, so cards of 96 with gaps of
  // 14. With a height of 623 and a foot of 120 the share is about 82. The badge alone is 48 high,
  // so a share under 62 would let it stick out of its card.
  const room = (height - top - 24 - foot) / steps.length;
  // Everything in a row is placed from the middle of its card, so it stays centred at whatever
  // height the steps get. The anchor attribute is removed from the words because it would win over
  // the start anchor that they inherit from the group. The smaller line also trades its bold
  // weight for a normal one by replacing the first 700 in its markup.
  const row = ([name, head, words]: [string, string, string], i: number) => {
    const y = top + i * room;
    return (
      rect(20, y, 335, room - 14, ink.white, 14) +
      `<g transform="translate(36 ${y + (room - 14) / 2 - 24})">${badge(name, 48, 'orange').body}</g>` +
      `<g style="text-anchor:start">${text(100, y + (room - 14) / 2 - 12, head, 17, ink.text).replace('text-anchor="middle"', '')}${text(
        100,
        y + (room - 14) / 2 + 14,
        words,
        12.5,
        ink.grey,
      )
        .replace('text-anchor="middle"', '')
        .replace('700', '400')}</g>`
    );
  };
  // The ground goes first and the cards last. The title, the motto and the drawing are centred on
  // 187.5, half of the fixed width.
  return {
    width: 375,
    height,
    scale: 2,
    body:
      rect(0, 0, 375, height, ground) +
      circle(330, 40, 110, ink.white, 'opacity=".09"') +
      circle(20, 190, 60, ink.white, 'opacity=".08"') +
      text(187.5, 48, title, 32, ink.white) +
      text(187.5, 82, motto, 14, '#FFEDE3') +
      group(187.5, 160, 1.05, circle(0, 4, 58, ink.white, 'opacity=".2"') + things[thing]) +
      steps.map(row).join(''),
  };
}

const ground = { partner: 'rgb(248,88,32)', saving: 'rgb(246,60,75)', selling: 'rgb(247,81,61)' };

/** In the look of the other members' rights, which the server sends. */
const travelCard: Picture = {
  width: 375,
  height: 750,
  scale: 2,
  body: memberRight(
    'tickets',
    '合作年卡|一张卡 全年畅游|120家景区 一年内不限次入园|刷卡入园 免排队|持卡会员免费领取一张|自激活之日起365天有效',
  ).replace('width="750" height="1500"', 'width="375" height="750"'),
};

/** Leads to the site where the partner's card is activated. */
const partnerCode: Picture = {
  width: 117,
  height: 117,
  body: qrCode('https://www.travelcard.example', 'width="117" height="117"'),
};

/** The strip that an annual card's name stands on, dark enough for small white words. */
const cardHead = (from: string, to: string): Picture => ({
  width: 351,
  height: 52,
  body:
    `<linearGradient id="strip"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>` +
    rect(0, 0, 351, 52, 'url(#strip)') +
    circle(300, -10, 60, ink.white, 'opacity=".07"') +
    circle(240, 60, 40, ink.white, 'opacity=".07"'),
});

/** For the first three of a ranking. */
const medal = (place: number, gradient: string): Picture => ({
  width: 30,
  height: 34,
  body:
    shape('M8 1H14L18 12H11ZM22 1H16L12 12H19Z', ink.red) +
    circle(15, 21, 12, paint(gradient)) +
    circle(15, 21, 9, 'none', `stroke="${ink.white}" stroke-width="1.2"`) +
    text(15, 21, String(place), 12, ink.brown),
});

/** The card that a bank gives out together with the service. */
const creditCard: Picture = {
  width: 312,
  height: 194,
  body:
    `<clipPath id="c"><rect width="312" height="194" rx="14"/></clipPath><g clip-path="url(#c)">` +
    rect(0, 0, 312, 194, paint('red')) +
    circle(282, 20, 110, ink.white, 'opacity=".1"') +
    circle(40, 210, 100, ink.gold, 'opacity=".18"') +
    '</g>' +
    rect(24, 74, 40, 30, paint('goldDeep'), 5) +
    line('M24 89H64M44 74V104', '#A8742B', 1) +
    glyph('crown', 24, ink.white, { x: 24, y: 20, fill: ink.white }) +
    text(100, 33, '联名信用卡', 17, ink.white) +
    text(122, 140, '6222  8800  0000  2027', 17, ink.white) +
    circle(252, 160, 15, ink.gold, 'opacity=".9"') +
    circle(272, 160, 15, ink.white, 'opacity=".55"'),
};

/**
 * All entries are built when the module loads, including those read from disk, so one missing
 * drawing makes the import fail. Only the first guide passes a foot, which keeps 120 free below
 * its last card.
 */
export const member: Pictures = {
  'imgs/cardBackImage.png': cardBack,
  'imgs/moneyVipPic.png': object('money', 125),
  'imgs/vipTitleLeft.png': flourish(true),
  'imgs/vipTitleRight.png': flourish(false),
  'imgs/instruction0.png': guide(
    623,
    ground.partner,
    '成为合伙人',
    '邀请好友 共享收益',
    'person',
    [
      ['user-round-plus', '邀请好友注册', '把您的邀请码发给好友'],
      ['crown', '好友开通会员', '好友享会员价 您得奖励'],
      ['wallet', '收益随时查看', '佣金明细一目了然'],
    ],
    120,
  ),
  'imgs/instruction1.png': guide(773, ground.saving, '自买省钱', '会员购物 件件更划算', 'wallet', [
    ['search', '挑选心仪商品', '商城好物 每日更新'],
    ['badge-percent', '享受会员价格', '同样的商品 更低的价格'],
    ['ticket', '叠加优惠券', '结算时自动为您选择'],
    ['truck', '安心等待收货', '物流进度 随时可查'],
  ]),
  'imgs/instruction2.png': guide(586, ground.selling, '推广商品', '分享好物 轻松赚佣金', 'gift', [
    ['share-2', '分享商品', '点击商品页的分享按钮'],
    ['shopping-cart', '好友下单', '好友通过您的分享购买'],
    ['coins', '获得佣金', '订单完成后自动结算'],
  ]),
  'imgs/member/expertSteps.png': guide(620, ground.partner, 'Mirel达人', '四步开启带队之旅', 'person', [
    ['crown', '开通达人卡', '成为Mirel达人的第一步'],
    ['mail', '提交素材', '证件、照片和个人介绍'],
    ['shield-check', '等待审核', '3个工作日内回复'],
    ['plane', '发布线路', '带着大家去旅行'],
  ]),
  'imgs/member/buySuccess.png': {
    width: 302,
    height: 399,
    body:
      rect(0, 40, 302, 359, ink.white, 20) +
      `<g transform="translate(31 10)">${scene('card', 240, 200, 0.72).body}</g>` +
      text(151, 240, '购卡成功', 28, ink.orange) +
      text(151, 276, '欢迎加入会员大家庭', 14, ink.grey) +
      rect(46, 322, 210, 44, paint('orangeAcross'), 22) +
      text(151, 344, '我知道了', 17, ink.white),
  },
  'imgs/member/review.png': object('sheet', 93),
  'imgs/member/bindCard.png': scene('card', 200, 156),
  'imgs/member/mine.png': { ...drawn('mine', 375, 812), scale: 2 },
  'imgs/member/signButton.png': drawn('sign-button', 152, 152),
  'imgs/member/signedButton.png': drawn('signed-button', 152, 152),
  'imgs/member/rewardCard.png': drawn('reward-card', 280, 320),
  'imgs/member/coin.png': drawn('coin', 30, 30),
  'imgs/member/travelCard.png': travelCard,
  'imgs/member/partnerCode.png': partnerCode,
  'imgs/member/creditCard.png': creditCard,
  'imgs/member/cardHead1.png': cardHead('#2C5FA3', '#3E78BF'),
  'imgs/member/cardHead2.png': cardHead('#B92A0B', '#D9421F'),
  'imgs/member/cardHead3.png': cardHead('#14665C', '#1F7D71'),
  'imgs/member/cardHead4.png': cardHead('#5B41A8', '#7557C4'),
  'imgs/member/medal1.png': medal(1, 'gold'),
  'imgs/member/medal2.png': medal(2, 'grey'),
  'imgs/member/medal3.png': medal(3, 'peach'),
  'imgs/member/applySuccess.png': scene('done', 162, 126),
  'imgs/member/applyWaiting.png': scene('sheet', 162, 126),
};
