/*
 * Holds the accounts that exist when the server starts, with the logins and the SMS code to use
 * for them. The ids, mobiles and passwords in `demo` are spread into the seeded members, so the
 * constants and the list cannot drift apart. Invitations form a chain by `parentId`: 10001 and
 * 10002 came by 10009, who came by 10004.
 */
import { newMember, type Member } from './member';

/** Every SMS of this server carries this code. */
export const smsCode = '8888';

/** Logins to try the app with. */
export const demo = {
  cardHolder: { id: 10_001, mobile: '13800000001', password: 'abc123' },
  withoutCard: { id: 10_002, mobile: '13800000002', password: 'abc123' },
  withoutInviter: { id: 10_003, mobile: '13800000003', password: 'abc123' },
  inviter: { id: 10_009, mobile: '13800000009', password: 'abc123', reCode: '666888' },
} as const;

/** How many days ago they joined: before everybody whom they have invited. */
export const firstMembersJoined = 430;

/** Whom the inviter came by. */
const firstSteward = 10_004;

/**
 * Each entry is layered: defaults from `newMember`, then the login from `demo`, then its own
 * fields, and the later ones win. The inviter's code is therefore 666888 and not 170063, which the
 * default 100000 + 10009 * 7 would give. Every call builds new objects, so changing one list
 * leaves the next untouched.
 */
export function seedMembers(): Member[] {
  return [
    {
      ...newMember(demo.cardHolder.id),
      ...demo.cardHolder,
      nickName: '林小满',
      avatar: '/pictures/avatar/10002.svg',
      parentId: demo.inviter.id,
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
      ...newMember(demo.withoutCard.id),
      ...demo.withoutCard,
      nickName: '周远',
      avatar: '/pictures/avatar/10001.svg',
      parentId: demo.inviter.id,
      coins: 60,
      coupons: 1,
      name: '周远',
      sex: '男',
    },
    { ...newMember(demo.withoutInviter.id), ...demo.withoutInviter, nickName: '新会员小鹿' },
    {
      ...newMember(demo.inviter.id),
      ...demo.inviter,
      nickName: '管家安安',
      parentId: firstSteward,
      rank: 2,
      isCard: 1,
      typeId: 2,
      coins: 5600,
      balance: '1880.00',
      name: '陈安',
    },
    {
      ...newMember(firstSteward),
      nickName: '管家老秦',
      mobile: '13800000004',
      rank: 2,
      isCard: 1,
      typeId: 2,
      name: '秦朗',
    },
  ];
}
