import { asRecord, type Json } from '../../core/util/read';
import { goodsKey, readGoodsList } from './goodsListItem';

/** Where a list's goods stand in an answer: `new Pager(context, { ...pages.inBody(url), ...goodsRows.inGoodinfo })`. */
export const goodsRows = {
  inData: { rows: ({ data }: Json) => readGoodsList(data), keyOf: goodsKey },
  inGoodinfo: { rows: ({ data }: Json) => readGoodsList(asRecord(data).goodinfo), keyOf: goodsKey },
};
