import { asText, type Json } from '../../core/util/read';

const fields = [
  'inputCharset',
  'language',
  'merchantAcctId',
  'mobileGateway',
  'orderAmount',
  'orderId',
  'orderTime',
  'payType',
  'productName',
  'productNum',
  'signMsg',
  'signType',
  'version',
];

/** A text that was cut inside a character would not encode at all. */
const escaped = (text: string) => encodeURI(text.replace(/[\ud800-\udfff]/gu, ''));

/**
 * The bank's quick-pay page. It checks the signature over the raw values, so all but the two texts go
 * in as the server wrote them.
 */
export function quickPayLink(body: Json): string {
  const rest = fields.map((name) => {
    const value = asText(body[name]);
    return `&${name}=${name === 'productName' ? escaped(value) : value}`;
  });
  return `${asText(body.domain)}?bgUrl=${escaped(asText(body.bgUrl))}${rest.join('')}`;
}
