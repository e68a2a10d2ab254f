/*
 * Keeps the traveller books of the members, with sample people to start from. The slice builds a
 * map from member id to list; travellerEndpoints changes it, and booking reads it to check who is
 * going.
 */
import { slice } from '../kernel/state';

/** Somebody whom a member travels with. */
export interface Traveller {
  touristId: number;
  name: string;
  /** 1 man, 0 woman */
  sex: number;
  /**
   * A key of paperNames.
   */
  paperType: number;
  paperNum: string;
  /** 0 adult, 1 child */
  touristType: number;
  tel: string;
  /**
   * 1 for the owner of the book; saving a new owner resets the others to 0.
   */
  isSelf: number;
  psptEndDate: string;
  cardLssueAt: string;
  firstName: string;
  lastName: string;
  birthday: string;
}

export const paperNames: Record<number, string> = {
  1: '身份证',
  2: '军官证',
  3: '护照',
  4: '港澳通行证',
  5: '台湾通行证',
  6: '学生证',
  99: '其他',
};

/**
 * Derives the details from the id, so they are the same on every start: id 4 gets sex 0 and a
 * paper number ending in 1676. Given fields are spread last and win.
 */
const traveller = (touristId: number, name: string, fields: Partial<Traveller> = {}): Traveller => ({
  touristId,
  name,
  sex: touristId % 2,
  paperType: 1,
  paperNum: `3301061988${10 + (touristId % 3)}${10 + (touristId % 19)}${String((touristId * 7919) % 10_000).padStart(4, '0')}`,
  touristType: 0,
  tel: `1390000${String(touristId).padStart(4, '0')}`,
  isSelf: 0,
  psptEndDate: '',
  cardLssueAt: '',
  firstName: '',
  lastName: '',
  birthday: '',
  ...fields,
});

/**
 * Used in two books, which is fine as paper numbers need to differ only within one.
 */
const child = { touristType: 1, paperNum: '330106201906010048', tel: '13800000001' };
const abroad = {
  paperType: 3,
  paperNum: 'E00000012',
  psptEndDate: '2031-3-7',
  cardLssueAt: '浙江',
  firstName: 'ouyang',
  lastName: 'jiashu',
  birthday: '1988-5-9',
};

/** Relatives and friends fill a second page of the book. */
const others = '林国栋 沈兰 周晓梅 何一鸣 许安然 唐果 方子墨 罗小雨 郑和平 梁静 宋知夏 韩磊 冯雅 邓超然 曹悦'.split(' ');

/** Who travels, by member. */
export const travellers = slice(
  () =>
    new Map<number, Traveller[]>([
      [
        10_001,
        [
          traveller(1, '林小满', { isSelf: 1, sex: 0, paperNum: '330106199203150026', tel: '13800000001' }),
          traveller(2, '欧阳嘉树', abroad),
          traveller(3, '欧阳一禾', child),
          ...others.map((name, index) => traveller(index + 4, name)),
        ],
      ],
      [10_002, [traveller(31, '周远', { isSelf: 1 }), traveller(32, '周知远', child)]],
    ]),
);
