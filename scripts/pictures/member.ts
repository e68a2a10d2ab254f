import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, glyph, group, icon, ink, paint, pill, text, type Picture, type Pictures } from './art';
import { object, scene, things, type Thing } from './scenes';
import { header } from './parts';

const amber = '#F8D58E';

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

const flourish = (left: boolean): Picture => {
  const body = line('M1 4.5H10', '#D9973F', 1.4) + shape('M14 1L17 4.5L14 8L11 4.5Z', '#D9973F');
  return {
    width: 18,
    height: 9,
    body: left ? body : `<g transform="translate(18 0) scale(-1 1)">${body}</g>`,
  };
};

/** A long page that explains something: a title, then one white card a step. */
export function guide(
  height: number,
  ground: string,
  title: string,
  motto: string,
  thing: Thing,
  steps: [string, string, string][],
  foot = 0,
): Picture {
  const top = 232;
  const room = (height - top - 24 - foot) / steps.length;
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

const coinTile = (fill: string, ring: string): Picture => ({
  width: 40,
  height: 40,
  body: circle(20, 20, 20, fill) + circle(20, 20, 15.5, 'none', `stroke="${ring}" stroke-width="1.4"`),
});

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
  'imgs/member/consume.png': icon('receipt-text', 20, ink.orange),
  'imgs/member/bindCard.png': scene('card', 200, 156),
  'imgs/member/crown.png': icon('crown', 20, '#D9973F', { fill: amber }),
  'imgs/member/headerNight.png': header(375, 200, 'night'),
  'imgs/member/signBackground.png': {
    width: 375,
    height: 812,
    scale: 2,
    body:
      rect(0, 0, 375, 812, paint('orangeDown')) +
      circle(60, 90, 120, ink.white, 'opacity=".07"') +
      circle(350, 260, 90, ink.white, 'opacity=".08"') +
      shape('M0 560Q100 510 200 552T375 530V812H0Z', '#F59268') +
      shape('M0 640Q120 590 240 636T375 616V812H0Z', '#F8A581'),
  },
  'imgs/member/signButton.png': {
    width: 150,
    height: 150,
    body:
      circle(75, 78, 72, '#C9481F', 'opacity=".35"') +
      circle(75, 73, 72, paint('gold')) +
      circle(75, 73, 60, paint('orange')) +
      text(75, 64, '签到', 30, ink.white) +
      text(75, 94, '领Dovi币', 13, '#FFEDE3'),
  },
  'imgs/member/signedButton.png': {
    width: 150,
    height: 150,
    body:
      circle(75, 73, 72, '#FFE6D8') + circle(75, 73, 60, '#F5B89C') + text(75, 73, '已签到', 26, ink.white),
  },
  'imgs/member/coin.png': coinTile(ink.gold, '#FFE3A1'),
  'imgs/member/coinDone.png': coinTile('#E9A06F', '#F5C9AC'),
  'imgs/member/coins.png': object('money', 80),
  'imgs/member/rewardCard.png': {
    width: 280,
    height: 320,
    body:
      rect(0, 50, 280, 270, ink.white, 18) +
      `<g transform="translate(50 0)">${scene('money', 180, 150, 0.74).body}</g>`,
  },
  'imgs/member/useButton.png': pill('去使用', 180, 42, paint('orangeAcross')),
  'imgs/member/upgradeButton.png': pill('立即升级', 180, 42, paint('orangeAcross')),
  'imgs/member/freeTravel.png': {
    ...header(375, 180, 'teal'),
    body:
      header(375, 180, 'teal').body +
      text(130, 80, '会员免费游', 30, ink.white) +
      text(130, 114, '好时光 一起出发', 14, ink.white) +
      glyph('palmtree', 96, ink.white, { x: 244, y: 40, stroke: 1.2 }),
  },
  'imgs/member/applySuccess.png': scene('done', 162, 126),
  'imgs/member/applyWaiting.png': scene('sheet', 162, 126),
  'imgs/member/applyFailed.png': scene('failed', 162, 126),
};
