import type { Member } from '../../people/member';
import { demo } from '../../people/seeds';
import type { Draft, Jump } from './message';

const link = (path: string): Jump => ({ redirectType: 666, path: `router://${path}` });
/** The steward of all talks with those who have come by the own invitation. */
const steward = (reader: Member | undefined) =>
  reader?.id === demo.inviter.id
    ? link('ChatListPage?needLogin=1')
    : link(`ChatRoomPage?needLogin=1&targetId=${reader?.parentId || demo.inviter.id}&managerName=安安`);

/** Pages of the member that no other page leads to. */
const ownPages: [icon: string, title: string, summary: string, path: string][] = [
  ['heart', '我的收藏', '喜欢的酒店和好物都在这里', 'MyCollect'],
  ['map', '收藏的线路', '下次旅行，从这里出发', 'LineTravelCollect'],
  ['coins', 'Dovi币明细', '每一枚从哪里来，到哪里去', 'myMirelBi'],
  ['hotel', '兑换券免费住酒店', '看看哪些酒店可以兑换', 'freeHotelList'],
  ['search', '线路高级筛选', '按日期、预算和天数找线路', 'advancedFilter'],
  ['shield-check', '账户安全', '修改手机号和登录密码', 'PersonalProblemFeedback'],
  ['users', '邀请会员活动', '邀请好友，一起省钱', 'InviteMember'],
  ['share-2', '分享我的佣金', '把好消息告诉朋友', 'MyBalanceShare'],
  ['wallet', '占位佣金', '可以转出的佣金，一键转出', 'Placeholder'],
  ['headset', '更换专属管家', '输入管家的Quilo号即可', 'ChangeSteward'],
];

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
const icon = (name: string) => `/pictures/icon/${name}.svg`;

/** What everybody is told, the newest first. */
export const notices: Draft[] = [
  {
    title: '您的专属管家上线了',
    summary: '订酒店、选线路、查订单，一句话找到人',
    picture: icon('headset'),
    daysAgo: 0,
    jump: steward,
  },
  {
    title: '节假日发货安排',
    summary: '法定节假日暂停发货，请提前下单',
    daysAgo: 1,
    author: '商城客服',
    page:
      paragraphs('亲爱的会员：', '节假日仓库与快递休息，期间的订单将从节后第一个工作日起按下单顺序发出。') +
      '<h3>需要提前准备的</h3><ul><li>生鲜与花束：放假前两天 16:00 前下单</li><li>家具与大件：放假前五天下单</li></ul>' +
      '<img src="/pictures/banner/suitcase-1.svg?text=提前下单|过个省心假期">' +
      paragraphs('在线客服节假日不打烊，随时可以找到我们。'),
  },
  {
    title: '有问题，问Mirel小助手',
    summary: '订单、会员、退款，随时解答',
    picture: icon('message-circle'),
    daysAgo: 4,
    jump: link('HelperRoomPage?needLogin=1'),
  },
  {
    title: '和团队聊一聊',
    summary: '看看伙伴们的留言，也可以一次发给多人',
    picture: icon('users'),
    daysAgo: 5,
    jump: link('ChatListPage?needLogin=1'),
  },
  {
    title: '跟着达人去旅行',
    summary: '他们走过的路、住过的店、背过的包',
    picture: icon('compass'),
    daysAgo: 7,
    jump: link('leaderPage'),
  },
  {
    title: '发圈不愁没素材',
    summary: '素材圈每天更新，图文一键保存',
    picture: icon('image'),
    daysAgo: 9,
    jump: link('materialCircle?typeId=10004'),
  },
  {
    title: '培训课程开讲',
    summary: '从第一次分享，到带好一个团队',
    picture: icon('book-open'),
    daysAgo: 12,
    jump: link('trainingCourse'),
  },
  {
    title: '您的消息首页',
    summary: '精选文章和通知，都在这里',
    picture: icon('house'),
    daysAgo: 14,
    jump: link('homePage'),
  },
  {
    title: '版本更新提醒',
    summary: '更快的首页，更顺手的购物车',
    daysAgo: 16,
    flag: 1,
    page: '<ul><li>首页打开更快</li><li>购物车支持一键结算</li><li>酒店可以按地图挑选</li><li>修复已知问题</li></ul>',
  },
  {
    title: '周末两日线路上新',
    summary: '周五晚出发，周日傍晚到家',
    picture: '/pictures/tour/lake-3.svg?size=200x200',
    daysAgo: 18,
    author: '旅行编辑部',
    tourId: 1010,
    page:
      paragraphs('不用请假，也能好好出去走一走。清晨坐船看雾，傍晚在古镇等灯亮，周日晚饭前回到家。') +
      '<img src="/pictures/tour/lake-3.svg?size=750x500">' +
      paragraphs('每团不超过 12 人，会员可以用Mirel币抵团费。'),
  },
  {
    id: '501',
    title: '酒店预订攻略',
    summary: '什么时候订最便宜，怎样免费取消',
    daysAgo: 21,
    author: '酒店频道',
    page:
      '<h3>早订，也要能退</h3><p>周末和节假日提前两周预订，价格通常最低。选“免费取消”的房型，计划有变也不怕。</p>' +
      '<img src="/pictures/hotel/room-7.svg?size=750x500">' +
      '<h3>凌晨到店怎么订</h3><p>早上六点前到店，入住日期选前一天，房间会一直为您留着。</p>',
  },
  {
    title: '谨防诈骗，保护账户安全',
    summary: '客服不会索要验证码和密码',
    daysAgo: 25,
    author: '安全中心',
    page: paragraphs(
      '我们的客服不会以任何理由索要验证码、支付密码或要求转账。',
      '接到可疑电话请直接挂断，并在“帮助中心”里告诉我们。',
    ),
  },
  {
    title: '会员服务协议更新',
    summary: '更新了退款时限和Dovi币有效期的说明',
    daysAgo: 40,
    author: '法务部',
    page: paragraphs('本次更新让两件事更清楚：退款在审核后三个工作日内到账；消费返还的Dovi币有效期为30天。'),
  },
  ...ownPages.map(([name, title, summary, path], index) => ({
    title,
    summary,
    picture: icon(name),
    daysAgo: 45 + index,
    jump: link(`${path}?needLogin=1`),
  })),
];
