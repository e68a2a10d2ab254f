import type { Draft } from './message';

const page = (text: string, picture: string) => `<p>${text}</p><img src="${picture}">`;

/** What is on, the newest first. Those with a page of their own lead to it. */
export const activities: Draft[] = [
  {
    title: '周末两日线路会员立减 20 元',
    summary: '',
    picture: '/pictures/tour/town-2.svg?size=200x200',
    daysAgo: 1,
    author: '旅行编辑部',
    page: page('本周末出发的两日线路，会员每人立减 20 元，和新人券可以一起用。', '/pictures/tour/town-2.svg?size=750x500'),
  },
  { title: '领券中心上新，满 199 减 30', summary: '', picture: '/pictures/icon/ticket-percent.svg', daysAgo: 3, jump: { redirectType: 38 } },
  { title: '今晚 20:00 整点秒杀', summary: '', picture: '/pictures/icon/zap.svg', daysAgo: 4, jump: { redirectType: 31 } },
  { title: '幸运九宫格，每天一次机会', summary: '', picture: '/pictures/icon/gift.svg', daysAgo: 6, jump: { redirectType: 9 } },
  { title: '消费就能抽奖，天天开奖', summary: '', picture: '/pictures/icon/trophy.svg', daysAgo: 8, jump: { redirectType: 22 } },
  { title: '攒币换好礼', summary: '', picture: '/pictures/icon/coins.svg', daysAgo: 11, jump: { redirectType: 37 } },
  {
    title: '晒出你的旅行照片',
    summary: '',
    picture: '/pictures/tour/mountain-4.svg?size=200x200',
    daysAgo: 15,
    author: '社区小编',
    page: page('带话题发布旅行照片，点赞最多的十位会员得到一只登机箱。', '/pictures/tour/mountain-4.svg?size=750x500'),
  },
];
