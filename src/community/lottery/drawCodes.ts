import { OrderTabs } from '../../components/orders/OrderTabs';
import { BaseUrl } from '../../core/api/hosts';
import { lotteryPrizeResultList } from '../../core/api/mainPaths';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { drawName } from './consumerDraws';

const filters = [
  { label: '全部', state: 0 },
  { label: '未使用', state: 1 },
  { label: '已过期', state: 4 },
  { label: '未中奖', state: 2 },
  { label: '已中奖', state: 3 },
];

const readCode = (record: Json) => ({
  code: asText(record.code),
  content: asText(record.content),
  draw: drawName(asText(record.type)),
  date: asText(record.end_date),
  state: asText(record.status),
});

export type DrawCode = ReturnType<typeof readCode>;

/** What the server calls `type` here is the state of the codes, and `status` the draw. */
export const drawCodes = (needs: LoadNeeds, draw: string) =>
  new OrderTabs(needs, {
    labels: filters.map(({ label }) => label),
    ask: (api, tab, page) => api.get(BaseUrl + lotteryPrizeResultList, { type: filters[tab]!.state, page, status: draw }),
    end: pageEnd.totalIfKnown(({ data }) => asRecord(data).total),
    rows: ({ data }) => asRecords(asRecord(data).item).map(readCode),
    keyOf: ({ code }) => code,
  });
