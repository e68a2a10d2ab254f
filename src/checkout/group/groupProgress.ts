import type { TeamMember } from '../../components/goods/TeamAvatars';
import { Deadline } from '../../components/time/Deadline';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { readGroupGoods, readTeam, type GroupGoods } from '../../goods/shared/groupGoods';

/** How far a group has come. */
export const GroupBuyStatus = { running: 1, succeeded: 2, failed: 3 } as const;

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
