import { Deadline } from '../../components/time/Deadline';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { readHelp, type HelpRecord } from '../../goods/shared/helpRecord';

/** What can be done with a bargain; any other state can only be paid. */
export const BargainStatus = { open: 2, over: 3 } as const;

export type BargainProgress = {
  picture: string;
  name: string;
  listPrice: string;
  friends: string;
  cut: string;
  left: string;
  /** Of the way to the lowest price, from 0 to 1. */
  share: number;
  ending: Deadline;
  /** Its time has run out by itself. */
  isOver: boolean;
  status: number;
  bargainId: string;
  foundId: string;
  helps: HelpRecord[];
  shareTitle: string;
};

export function readBargain({ data }: Json): BargainProgress {
  const { bargain, bargainMember, share } = asRecord(data);
  const state = asRecord(bargain);
  const seconds = asNumber(state.countDown, -1);
  return {
    picture: asText(state.goods_img),
    name: asText(state.goods_name),
    listPrice: asText(state.origin_price),
    friends: asText(state.cyrs, '0'),
    cut: asText(state.yk_price),
    left: asText(state.sy_price),
    share: Math.min(Math.abs(asNumber(state.percentage)), 100) / 100,
    ending: new Deadline(seconds),
    isOver: seconds === 0,
    status: asNumber(state.status),
    bargainId: asText(state.bargain_id),
    foundId: asText(state.found_id),
    helps: asRecords(bargainMember).map(readHelp),
    shareTitle: asText(asRecord(share).share_title),
  };
}
