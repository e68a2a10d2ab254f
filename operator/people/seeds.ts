import { newMember, type Member } from './member';

/** Every SMS of this server carries this code. */
export const smsCode = '8888';

/** Logins to try the app with. */
export const demo = {
  cardHolder: { mobile: '13800000001', password: 'abc123' },
  withoutCard: { mobile: '13800000002', password: 'abc123' },
  withoutInviter: { mobile: '13800000003', password: 'abc123' },
  inviter: { mobile: '13800000009', password: 'abc123', reCode: '666888' },
} as const;

export function seedMembers(): Member[] {
  const inviterId = 10_009;
  return [
    {
      ...newMember(10_001),
      ...demo.cardHolder,
      nickName: '林小满',
      avatar: '/pictures/avatar/10002.svg',
      parentId: inviterId,
      rank: 1,
      isCard: 1,
      typeId: 1,
      coins: 1280,
      balance: '1268.50',
      coupons: 3,
      name: '林小满',
      sex: '女',
      email: 'xiaoman@example.com',
      cardNo: '110101199003077758',
      address: '浙江省杭州市西湖区',
      region: {
        province: { id: 330000, name: '浙江省' },
        city: { id: 330100, name: '杭州市' },
        area: { id: 330106, name: '西湖区' },
      },
      identity: { checked: true, attempts: 1, trueName: '林小满', cardId: '110101199003077758' },
    },
    {
      ...newMember(10_002),
      ...demo.withoutCard,
      nickName: '周远',
      avatar: '/pictures/avatar/10001.svg',
      parentId: inviterId,
      coins: 60,
      coupons: 1,
      name: '周远',
      sex: '男',
    },
    { ...newMember(10_003), ...demo.withoutInviter, nickName: '新会员小鹿' },
    {
      ...newMember(inviterId),
      ...demo.inviter,
      nickName: '管家安安',
      parentId: 10_001,
      rank: 2,
      isCard: 1,
      typeId: 2,
      coins: 5600,
      balance: '1880.00',
      name: '陈安',
    },
  ];
}
