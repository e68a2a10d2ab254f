import { ShopBaseUrl } from '../../core/api/hosts';
import { GetCanCommentOrderListUrl } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import { isOk, type Outcome } from '../../core/request/reply';
import { asId, asRecords, asText, type Id, type Json } from '../../core/util/read';

const pageSize = 10;

/** What the member bought and has not rated yet. */
export const askUncommented = (api: Api, uid: Id, page: number): Promise<Outcome> =>
  api.post(ShopBaseUrl + GetCanCommentOrderListUrl, { uid, page, pageSize }, { as: 'system' });

export const readUncommented = ({ data }: Json) =>
  asRecords(data).map((row) => ({
    name: asText(row.goodsName),
    editor: {
      image: asText(row.goodsImg),
      recodeId: asId(row.recordId),
      productId: asId(row.goodsId),
      skuId: asId(row.skuId),
      type: 1,
    },
  }));

/** Whether an order needs no comment any more; undefined without an answer. */
export async function isCommented(api: Api, uid: Id, recodeId: Id): Promise<boolean | undefined> {
  for (let page = 1; ; page++) {
    const outcome = await askUncommented(api, uid, page);
    if (!isOk(outcome)) return undefined;
    const rows = readUncommented(outcome.reply);
    if (rows.some(({ editor }) => String(editor.recodeId) === String(recodeId))) return false;
    if (rows.length < pageSize) return true;
  }
}
