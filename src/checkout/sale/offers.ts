import { ShopBaseUrl } from '../../core/api/hosts';
import { AssembleList, BargainList } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';

export type SaleOffer = {
  picture: string;
  name: string;
  /** What has to be done for the price. */
  terms: string;
  price: string;
  was: string;
  wasName: string;
  target: { id: string; skuId: string; activityId: string };
};

const readOffer = (row: Json): SaleOffer => ({
  picture: asText(row.goodsImg),
  name: asText(row.goodsName),
  terms: row.needer === undefined ? '最低可砍至' : `${asText(row.needer)}人拼团只需`,
  price: asText(row.teamPrice ?? row.bargainPrice),
  was: asText(row.originPrice),
  wasName: asText(row.remind),
  target: { id: asText(row.goodsId), skuId: asText(row.skuId), activityId: asText(row.activityId ?? row.id) },
});

const readTwo = ({ data }: Json): SaleOffer[] => asRecords(asRecord(data).item).slice(0, 2).map(readOffer);

/** Two more group buys. */
export const moreGroupBuys = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(ShopBaseUrl + AssembleList, { page: 1, channel: 7 }),
    read: readTwo,
    member: 'quiet',
  });

/** Two more bargains. */
export const moreBargains = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(ShopBaseUrl + BargainList, { channel: 7, page: 1, pageSize: 10 }),
    read: readTwo,
  });
