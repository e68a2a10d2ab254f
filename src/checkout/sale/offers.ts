import { ShopBaseUrl } from '../../core/api/hosts';
import { AssembleList, BargainList } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecord, asRecords, type Json } from '../../core/util/read';
import { readBargain, readGroupBuy, type SaleOffer } from '../../mall/shared/saleOffer';

const firstTwo =
  (read: (row: Json) => SaleOffer) =>
  ({ data }: Json) =>
    asRecords(asRecord(data).item).slice(0, 2).map(read);

/** Two more group buys. */
export const moreGroupBuys = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(ShopBaseUrl + AssembleList, { page: 1, channel: 7 }),
    read: firstTwo(readGroupBuy),
    member: 'quiet',
  });

/** Two more bargains. */
export const moreBargains = (needs: LoadNeeds) =>
  new Loader(needs, {
    ask: (api) => api.get(ShopBaseUrl + BargainList, { channel: 7, page: 1, pageSize: 10 }),
    read: firstTwo(readBargain),
  });
