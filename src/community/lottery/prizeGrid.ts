import { BaseUrl } from '../../core/api/hosts';
import { lotteryChances, lotteryIconUrl, lotteryListOfSelf } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** The server dresses the page: all its large pictures are its own. */
const readGrid = (reply: Json) => ({
  header: asText(reply.bg1),
  ground: asText(reply.bg2),
  frame: asText(reply.run_border),
  drawButton: asText(reply.click_bg),
  prizesButton: asText(reply.click_record),
  rules: asText(reply.lottery_rule),
  winners: asText(reply.success_record),
  cards: { won: asText(reply.success_bg), missed: asText(reply.fail_bg), noChance: asText(reply.times_over) },
  cells: asRecords(reply.list).map(({ name, image }) => ({ name: asText(name), picture: asText(image) })),
});

export type Grid = ReturnType<typeof readGrid>;

export const prizeGrid = (needs: LoadNeeds) =>
  new Loader(needs, { ask: (api) => api.get(BaseUrl + lotteryIconUrl), read: readGrid });

const readChances = ({ data }: Json) => {
  const { changeNum, tip, tip2 } = asRecord(data);
  return { left: asNumber(changeNum), over: { title: asText(tip), note: asText(tip2) } };
};

export const drawChances = (needs: LoadNeeds) =>
  new Loader(needs, { ask: (api) => api.get(BaseUrl + lotteryChances), read: readChances, member: true });

const readWinner = (record: Json) => ({
  name: asText(record.nickname),
  avatar: asText(record.litpic),
  time: asText(record.created_at),
  prize: asText(record.result_name),
});

export type Winner = ReturnType<typeof readWinner>;

const readNews = ({ data }: Json) => {
  const { comment, list, rule } = asRecord(data);
  return {
    comment: asText(comment),
    winners: asRecords(list).map(readWinner),
    rules: asRecords(rule).map(({ title, type }) => ({ title: asText(title), invites: asNumber(type) !== 0 })),
  };
};

/** The rules, and who has won lately. */
export const lotteryNews = (needs: LoadNeeds) =>
  new Loader(needs, { ask: (api) => api.get(BaseUrl + lotteryListOfSelf), read: readNews, member: 'quiet', renews: true });

export const readDraw = (reply: Json) => ({
  /** 1 to 8, clockwise from the top left. */
  cell: asNumber(reply.result),
  left: asNumber(reply.chanceNum),
  title: asText(reply.tip),
  note: asText(reply.expireDate),
});
