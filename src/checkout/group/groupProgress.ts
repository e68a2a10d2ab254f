import type { TeamMember } from '../../components/goods/TeamAvatars';
import { Deadline } from '../../components/time/Deadline';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** How far a group has come. */
export const GroupBuyStatus = { running: 1, succeeded: 2, failed: 3 } as const;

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

export const readTeam = (value: unknown): TeamMember[] =>
  asRecords(value).map(({ headpic, type }) => ({ avatar: asText(headpic), isLeader: asNumber(type) === 1 }));

export type GroupProgress = {
  goods: GroupGoods;
  foundId: string;
  team: TeamMember[];
  status: number;
  ending: Deadline;
  shareTitle: string;
};

export function readGroupProgress({ data }: Json): GroupProgress {
  const { productInfo, team, teamStatus, countDown, share } = asRecord(data);
  return {
    goods: readGroupGoods(productInfo),
    foundId: asText(asRecord(productInfo).found_id),
    team: readTeam(team),
    status: asNumber(teamStatus, -1),
    ending: new Deadline(asNumber(countDown)),
    shareTitle: asText(share),
  };
}
