export interface Region {
  id: number;
  name: string;
}

export interface Member {
  id: number;
  ql_mid: number;
  /** Empty while nobody is logged in. */
  token: string;
  mobile: string;
  password: string;
  nickName: string;
  avatar: string;
  /** The own invitation code, of six digits. */
  reCode: string;
  /** The inviter's id; 0 while none is bound. */
  parentId: number;
  /** The first members have `firstMembersJoined`. */
  joinedAt?: number;
  /** 0 without a card, else the level. */
  rank: number;
  isCard: number;
  typeId: number;
  coins: number;
  /** Commission, in yuan with two decimals. */
  balance: string;
  coupons: number;
  name: string;
  sex: string;
  email: string;
  certifiType: number;
  cardNo: string;
  address: string;
  region: { province?: Region; city?: Region; area?: Region; town?: Region };
  identity: { checked: boolean; attempts: number; trueName: string; cardId: string };
  /** The WeChat account bound to this member. */
  wechatId: string;
}

export function newMember(id: number): Member {
  return {
    id,
    ql_mid: id + 50_000,
    token: '',
    mobile: '',
    password: '',
    nickName: `会员${id}`,
    avatar: `/pictures/avatar/${id}.svg`,
    reCode: String(100_000 + id * 7),
    parentId: 0,
    rank: 0,
    isCard: 0,
    typeId: 0,
    coins: 0,
    balance: '0.00',
    coupons: 0,
    name: '',
    sex: '',
    email: '',
    certifiType: 1,
    cardNo: '',
    address: '',
    region: {},
    identity: { checked: false, attempts: 0, trueName: '', cardId: '' },
    wechatId: '',
  };
}
