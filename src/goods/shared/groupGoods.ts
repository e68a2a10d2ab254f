import type { TeamMember } from '../../components/goods/TeamAvatars';
import { asNumber, asRecord, asRecords, asText } from '../../core/util/read';

/** What a group buys, for how much, and how many have joined. */
export type GroupGoods = { picture: string; name: string; people: number; joined: number; price: string; was: string };

export const readGroupGoods = (value: unknown): GroupGoods => {
  const goods = asRecord(value);
  return {
    picture: asText(goods.goods_img),
    name: asText(goods.goods_name),
    people: asNumber(goods.needer),
    joined: asNumber(goods.joins),
    price: asText(goods.team_price),
    was: asText(goods.origin_price),
  };
};

/** Most answers mark the one who began by 1, and others by other numbers. */
export const readTeam = (value: unknown, isLeader = (type: number): boolean => type === 1): TeamMember[] =>
  asRecords(value).map(({ headpic, type }) => ({ avatar: asText(headpic), isLeader: isLeader(asNumber(type)) }));
