import type { Draft, Jump } from './message';

const page = (text: string, picture: string) => `<p>${text}</p><img src="${picture}">`;

const offer = (daysAgo: number, icon: string, title: string, jump: Draft['jump']): Draft => ({
  title,
  summary: '',
  picture: `/pictures/icon/${icon}.svg`,
  daysAgo,
  jump,
});
const link = (page: string): Jump => ({ redirectType: 666, path: `router://${page}` });
const to = (redirectType: number, jump: Jump = {}): Jump => ({ redirectType, ...jump });

/** What is on, the newest first. Those with a page of their own lead to it. */
export const activities: Draft[] = [
  {
    title: '周末两日线路，会员币抵团费',
    summary: '',
    picture: '/pictures/tour/town-2.svg?size=200x200',
    daysAgo: 1,
    author: '旅行编辑部',
    page: page('周末出发的两日线路，会员可以用Mirel币抵团费，1个币抵1元。', '/pictures/tour/town-2.svg?size=750x500'),
  },
  offer(3, 'ticket-percent', '领券中心上新，满 199 减 30', to(38)),
  offer(4, 'zap', '整点秒杀，每场都有新低价', to(31)),
  offer(6, 'gift', '幸运九宫格，每天一次机会', to(9)),
  offer(8, 'trophy', '消费就能抽奖，天天开奖', to(22)),
  offer(11, 'coins', '攒币换好礼', to(37)),
  {
    title: '晒出你的旅行照片',
    summary: '',
    picture: '/pictures/tour/mountain-4.svg?size=200x200',
    daysAgo: 15,
    author: '社区小编',
    page: page('带话题发布旅行照片，点赞最多的十位会员得到一只登机箱。', '/pictures/tour/mountain-4.svg?size=750x500'),
  },
  offer(17, 'hotel', '王府井云舍酒店，会员住店更省', to(14, { id: 2001 })),
  offer(18, 'bed-double', '三星好店，提前三天更便宜', to(15, { id: 2013 })),
  offer(19, 'globe', '去曼谷度假，暹罗广场边上住下', to(16, { id: 2062 })),
  offer(20, 'fuel', '加油也有会员价', (reader) => to(35, { mobile: reader?.mobile })),
  offer(21, 'users', '好友助力，现金带回家', to(888)),
  offer(22, 'coins', '小物件，用Dovi币就能换', to(36, { id: 1022 })),
  offer(23, 'headphones', '京东自营耳机专场', to(100, { id: '401', name: '耳机', subid: '40101' })),
  offer(24, 'sparkles', '大牌彩妆上新', to(2, { id: '101', name: '彩妆' })),
  offer(25, 'sofa', '严选家具，每周都有新面孔', to(25, { parentTypeId: '601', name: '家具' })),
  offer(26, 'plane', '会员免费游，今年去哪儿', to(11)),
  offer(27, 'book-open', '订酒店前，先看这一篇', to(4, { id: '501' })),
  offer(28, 'credit-card', '分期购物，了解一下', to(29, { name: '京东金条', redirectUrl: '/web/credit' })),
  offer(28, 'wallet', '京东金条，新人额度等您领', to(30)),
  offer(29, 'ticket', '合作年卡，会员免费领一张', link('newRightDetails?needLogin=1&id=1&title=合作年卡')),
  offer(29, 'id-card', '会员卡的卡号和有效期在这里', link('mangerCard?needLogin=1')),
  offer(29, 'crown', '会员能享受什么', to(5)),
  offer(30, 'badge-percent', '会员价，从今天开始', to(7)),
];
