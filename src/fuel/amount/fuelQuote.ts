import { asRecord, asText } from '../../core/util/read';

/** What the server reckons for an amount; the order sends its figures back as they came. */
export type FuelQuote = {
  /** The amount that it was asked for. */
  money: string;
  payAmount: string;
  litre: string;
  plummets: string;
  price: string;
  gun: string;
  discount: string;
};

export function readQuote(money: string, value: unknown): FuelQuote {
  const { payAmount, litre, plummets, price, gun, discount } = asRecord(value);
  return {
    money,
    payAmount: asText(payAmount),
    litre: asText(litre),
    plummets: asText(plummets),
    price: asText(price),
    gun: asText(gun),
    discount: asText(discount),
  };
}
