/*
 * Builds a PageShare whose card needs one request: the mall supplies the picture and the words
 * before the goods' name. The goods is read through a function when the card is asked for, so the
 * card shows the goods of that moment and not of when the share was set up.
 */
import { PageShare } from '../../components/share/PageShare';
import { ShareRecordKind } from '../../components/share/shareCodes';
import { ShopBaseUrl } from '../../core/api/hosts';
import { ShareGoodsUrl } from '../../core/api/shopPaths';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asText } from '../../core/util/read';
import { shareCard } from './shareCard';

type SharedGoods = {
  id: string;
  skuId: string;
  name: string;
  price: string;
  /** Of the mini-program, with its query. */
  page: string;
};

/** Shares a goods with a few words of the mall's. */
export function saleShare(needs: ScreenContext, goods: () => SharedGoods): PageShare {
  return new PageShare(needs, {
    card: async () => {
      const { id, skuId, name, price, page } = goods();
      const body = { product_id: id, product_sku_id: skuId, goodVipPrice: price };
      const outcome = await needs.api.post(ShopBaseUrl + ShareGoodsUrl, body, { as: 'member' });
      // Without a good answer there is neither picture nor words, so the caller gets no card.
      if (!isOk(outcome)) return undefined;
      const { tips, img } = outcome.reply;
      // With tips "A" and the name "B" the title is "A【B】", and shareCard puts the member's
      // nickname in front of it.
      return shareCard(needs.appStore, { goodsId: id, page, title: `${asText(tips)}【${name}】`, thumbUrl: asText(img) });
    },
    record: () => ({ kind: ShareRecordKind.goods }),
  });
}
