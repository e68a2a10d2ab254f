/*
 * Turns the member centre's raw reply into typed data that a page can show without further checks.
 * `readMemberCentre` takes the reply apart and hands its rows to one small reader per kind, which
 * pass each value through the `as…` helpers. Slogan lines and price texts that are blank or
 * missing get built-in wording, while other texts have no wording of their own to fall back on.
 */
import { asColor, asFlag, asList, asNumber, asRecord, asRecords, asText, asTexts, type Json } from '../../core/util/read';

/** Rights that lead somewhere of their own; every other type has a page that explains it. */
export const MemberRightType = { freeTravel: 3, pointsMall: 6, goodsList: 7 } as const;

/** Among the goods lists, the one of the monthly free goods. */
export const freeGoodsList = 96;

/**
 * `isOil` and `isClick` are read separately from `type`, so a right of type 3 may also be a fuel
 * right. `bgColor` is the one field that may be missing.
 */
export type MemberRight = {
  id: number;
  type: number;
  icon: string;
  title: string;
  text: string;
  image: string;
  width: number;
  height: number;
  bgColor?: string;
  isClick: boolean;
  isOil: boolean;
};

export type MemberGiftPack = {
  goodId: number;
  productSkuId: number;
  goodCover: string;
  goodName: string;
  goodVipPrice: string;
  goodPrice: string;
};

export type MemberPriceRow = {
  picture: string;
  name: string;
  caption: string;
  saving: string;
  memberPrice: string;
  otherPrice: string;
};

export type MemberCenterData = {
  rights: MemberRight[];
  packs: MemberGiftPack[];
  prices: MemberPriceRow[];
  slogan: string[];
  header: string;
  card: string;
};

/**
 * Defaults by position. The length of this list also fixes how many lines the page gets.
 */
const slogan = [
  '只要',
  '你是Quilo的Dovi会员',
  '无论，是分享商品',
  '还是，推荐朋友成为会员',
  '你都可以',
  '有钱赚！',
  '我们的目标：让赚钱变得更简单···',
];

const readRight = (row: Json): MemberRight => ({
  id: asNumber(row.id),
  type: asNumber(row.type),
  icon: asText(row.icon),
  title: asText(row.title),
  text: asText(row.text),
  image: asText(row.image),
  width: asNumber(row.width),
  height: asNumber(row.height),
  bgColor: asColor(row.bgColor),
  isClick: asFlag(row.isClick),
  isOil: asFlag(row.isOil),
});

const readPack = (row: Json): MemberGiftPack => ({
  goodId: asNumber(row.goodId),
  productSkuId: asNumber(row.productSkuId),
  goodCover: asText(row.goodCover),
  goodName: asText(row.goodName),
  goodVipPrice: asText(row.goodVipPrice),
  goodPrice: asText(row.goodPrice),
});

/** Six texts in a row, known by their position only. */
function readPrice(value: unknown): MemberPriceRow {
  // The defaults below use `||`, so an empty text is replaced just like a missing one. From `['',
  // '茶']` come an empty picture, the name 茶 and four default texts.
  const [picture, name, caption, saving, memberPrice, otherPrice] = asTexts(value);
  return {
    picture: picture || '',
    name: name || '',
    caption: caption || '一个会员，一年可省',
    saving: saving || '12,800元',
    memberPrice: memberPrice || '会员日价 ￥0.01/箱',
    otherPrice: otherPrice || '京东价 ￥1000',
  };
}

/**
 * Slogan lines are matched by index, so a gap must keep its place: `['一', '', '三']` gives 一, the
 * second default, 三 and then defaults four to seven. An eighth line would be dropped.
 */
export function readMemberCentre(reply: Json): MemberCenterData {
  const data = asRecord(reply.data);
  const lines = asList(data.text);
  const [header, card] = asList(data.backgroundInfo);
  return {
    rights: asRecords(data.iconList).map(readRight),
    packs: asRecords(data.goodsList).map(readPack),
    prices: asList(data.zdjlist).map(readPrice),
    slogan: slogan.map((line, index) => asText(lines[index]) || line),
    header: asText(header),
    card: asText(card),
  };
}
