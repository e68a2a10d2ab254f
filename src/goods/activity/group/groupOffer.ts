/*
 * Turns the mall's replies about group buys into typed records, so that the views need not know
 * the reply's field names. readGroupOffer reads a whole offer and leaves its open groups to
 * readTeams, which can also be given a bare list.
 */
import { Deadline } from '../../../components/time/Deadline';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../../core/util/read';
import { readGoodsDetail, type GoodsDetail } from '../../shared/goodsRecord';

/** Some people who buy together and still look for others. */
export type GroupBuyTeam = { id: string; avatar: string; name: string; need: number; ending: Deadline };

/**
 * The Deadline is made once, when the reply is read, so a row that is drawn again goes on with the
 * same one.
 */
export const readTeams = (value: unknown): GroupBuyTeam[] =>
  asRecords(value).map(({ id, head_pic, nickname, need, countDown }) => ({
    id: asText(id),
    avatar: asText(head_pic),
    name: asText(nickname),
    need: asNumber(need),
    ending: new Deadline(asNumber(countDown)),
  }));

export type GroupOffer = {
  goods: GoodsDetail;
  /** For each, in a group; bought alone, the goods has its usual price. */
  price: string;
  /**
   * Text like the two prices; whoever wants to count with it has to convert it first.
   */
  people: string;
  listPrice: string;
  teams: GroupBuyTeam[];
};

export function readGroupOffer({ data }: Json): GroupOffer {
  const { productInfo, assembleInfo, groupInfo } = asRecord(data);
  const { team_price, needer, origin_price } = asRecord(assembleInfo);
  return {
    goods: readGoodsDetail(productInfo),
    price: asText(team_price),
    people: asText(needer),
    listPrice: asText(origin_price),
    teams: readTeams(groupInfo),
  };
}
