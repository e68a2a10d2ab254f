import { asFlag, asNumber, asRecord, asRecords, asText, asTexts } from '../../core/util/read';
import { readGoodsList, type GoodsListItem } from '../../mall/shared/goodsListItem';

/** One value of a spec row, with the skus that have it. */
export type SpecButton = { text: string; no: string; skuList: string[] };
export type SpecRow = { title: string; buttons: SpecButton[] };

/** What the goods pages know of a goods. Prices are texts, shown as the mall sent them. */
export type GoodsDetail = {
  /** Empty: the goods is off the shelf. */
  goodName: string;
  goodsInfo: string;
  goodSupplier: string;
  goodFreight: string;
  freeFreight: string;
  banner: string[];
  /** HTML. */
  goodContent: string;
  /** What a member earns by sharing, in yuan. */
  shareMoney: string;
  priceName: string;
  deduc: string;
  skuSale: string;
  recommend: GoodsListItem[];
  /** The member may have one piece free of charge. */
  isSend: boolean;
  channelId: number;
  /** Sold at once only, never through the cart. */
  isVilla: boolean;
  saleList: SpecRow[];
  cartTotal: number;
  goodVipPrice: string;
  goodPrice: string;
  /** What a gift package costs elsewhere. */
  nowPrice: string;
  comment: { total: number; goodRate: string };
};

const texts = (value: unknown) => asTexts(value).filter(Boolean);

function readSpecRow({ title, buttons }: Record<string, unknown>): SpecRow {
  return {
    title: asText(title),
    buttons: asRecords(buttons).map(({ text, no, skuList }) => ({
      text: asText(text),
      no: asText(no),
      skuList: texts(skuList),
    })),
  };
}

export function readGoodsDetail(value: unknown): GoodsDetail {
  const data = asRecord(value);
  const comment = asRecord(data.comment);
  return {
    goodName: asText(data.goodName),
    goodsInfo: asText(data.goodsInfo),
    goodSupplier: asText(data.goodSupplier),
    goodFreight: asText(data.goodFreight),
    freeFreight: asText(data.freeFreight),
    banner: texts(data.banner),
    goodContent: asText(data.goodContent),
    shareMoney: asText(data.shareMoney),
    priceName: asText(data.priceName),
    deduc: asText(data.deduc),
    skuSale: asText(data.skuSale),
    recommend: readGoodsList(data.recommend),
    isSend: asFlag(data.isSend),
    channelId: asNumber(data.channelId),
    isVilla: asFlag(data.isVilla),
    saleList: asRecords(data.saleList).map(readSpecRow),
    cartTotal: asNumber(data.cartTotal),
    goodVipPrice: asText(data.goodVipPrice),
    goodPrice: asText(data.goodPrice),
    nowPrice: asText(data.nowPrice),
    comment: { total: asNumber(comment.comment_total), goodRate: asText(comment.good_favourable, '0') },
  };
}
