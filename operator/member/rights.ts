import { levels } from '../people/levels';

/** One line of a right; a link leads to the application for the co-branded credit card. */
const tip = (text: string, isLink: 0 | 1 = 0) => ({ tip: text, isLink });

const right = (title: string, ...desc: (string | ReturnType<typeof tip>)[]) => ({
  title,
  desc: desc.map((line) => (typeof line === 'string' ? tip(line) : line)),
});

const memberPrice = right('商城会员价', '全场商品享会员价，下单时自动减免');
const creditCard = right('联名信用卡', '最高可享10万额度，并赠100元酒店代金券', tip('立即申办联名信用卡', 1));
const freeTravel = right('会员免费游', '每年一次，按会员等级兑换线路');

export const eliteRights = [
  memberPrice,
  right('赠送600Dovi币', '永久有效，购物和线路都能抵扣'),
  creditCard,
  right('酒店 9 折起', '全国五千家酒店，预订时直接显示会员价'),
  freeTravel,
];

export const expertRights = [
  right('分享赚佣金', '好友下单，佣金到账', '佣金满 100 元即可提现'),
  right('专属培训', '每月两场直播课，回放随时可看'),
  right('带队免团费', '带队满 10 人，本人团费全免'),
  creditCard,
  { title: '达人专属客服' },
];

const byLevel = [
  [right('新人礼券', '注册即送 30 元商城券')],
  [memberPrice, right('每月白拿', '每月可领取一份会员好物'), freeTravel],
  [memberPrice, right('酒店 9 折起', '预订时直接显示会员价'), right('国内线路兑换', '用印章兑换，不限出发城市')],
  [right('周边国家线路兑换', '节假日出发需补差价'), right('专属管家', '每日 9:00-21:00 在线'), creditCard],
  [right('全部线路兑换', '同行一人免费'), right('机场贵宾厅', '全年不限次数')],
];

export const levelRights = levels.map(({ name }, rank) => ({
  level: name.replace('会员', ''),
  title: `${name}权益`,
  list: byLevel[rank] ?? [],
}));
