import type { Operator } from '../operator/operator';

const words = (text: string) => new Set(text.trim().split(/\s+/));

/** Every answer may do without these. */
const ofAnyAnswer = words('code status msg message messages toJSON');

/** Hosts call the same thing by several names, and one reader knows them all. Some answer must have each. */
const elsewhere = words(`
  addressId cityId cityName isDefault proviceId proviceName receiverName townId townName zoneId zoneName
  deduc goodCover goodId goodName goodPrice goodVipPrice goodsInfo isCoupon priceName productSkuId tag
  activityId goods_img goods_name goodsFreight goodsreight needer origin_price team teamPrice team_price
  backgroundColor hotelNameEn isCanComment leader_id recordId redeemCode roomName titleType
  deep jointime litpic mid nickname oneLevel twoLevelB
`);

/** Sent only while there is something to tell. */
const atTimes = words(`
  actEndTime actPrice actStartTimeStr cardNumber cardPassword chaiyou lineContent pid statusName xinnengyuan
  getOneBankCard/card getProductBuyDatail/time memberFlag/url
`);

/** An address without what differs from question to question. */
const placeOf = (url: string) => new URL(url).pathname.replace(/\/[^/]*[\d%][^/]*/g, '').replace(/\/+$/, '');

/**
 * Notes which fields the app reads of each answer. The function that it gives tells those that the server has never
 * sent there, as "path/field": a slip of the pen on one of the two sides.
 */
export function watchFields(operator: Operator): () => string[] {
  /** By the path of their answer. */
  const sent = new Set<string>();
  const sentAnywhere = new Set<string>();
  const read = new Set<string>();
  const places = new Map<string, string>();

  const handle = operator.handle.bind(operator);
  operator.handle = async (request) => {
    const reply = await handle(request);
    places.set(reply.body, placeOf(request.url));
    return reply;
  };

  function watched(value: unknown, place: string): unknown {
    if (Array.isArray(value)) return value.map((one) => watched(one, place));
    if (typeof value !== 'object' || value === null) return value;
    const record: Record<string, unknown> = {};
    for (const [name, part] of Object.entries(value)) {
      record[name] = watched(part, place);
      sent.add(`${place}/${name}`);
      sentAnywhere.add(name);
    }
    const get = (_: object, name: string | symbol) => {
      if (typeof name === 'string' && !(name in record)) read.add(`${place}/${name}`);
      return Reflect.get(record, name) as unknown;
    };
    return new Proxy(record, { get });
  }

  const parse = JSON.parse.bind(JSON);
  JSON.parse = (text, reviver) => {
    const place = reviver ? undefined : places.get(text);
    const value: unknown = parse(text, reviver);
    return place === undefined ? value : watched(value, place);
  };

  const isKnown = (field: string) => {
    const [name = ''] = field.split('/').slice(-1);
    const [place] = field.match(/[^/]+\/[^/]+$/) ?? [''];
    return ofAnyAnswer.has(name) || atTimes.has(name) || atTimes.has(place) || (elsewhere.has(name) && sentAnywhere.has(name));
  };
  return () => [...read].filter((field) => !sent.has(field) && !isKnown(field)).sort();
}
