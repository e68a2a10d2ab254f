import { asRecord, asRecords, asText, type Json } from '../../core/util/read';

/** Where a tour's bus picks people up, and where it lets them off. */
export type BoardingPoint = Record<'departTime' | 'departPlace' | 'backPlace' | 'departRemark', string>;

const readPoint = (value: unknown): BoardingPoint => {
  const { departTime, departPlace, backPlace, departRemark } = asRecord(value);
  return {
    departTime: asText(departTime),
    departPlace: asText(departPlace),
    backPlace: asText(backPlace),
    departRemark: asText(departRemark),
  };
};

export const readPoints = ({ departBusInfo }: Json): BoardingPoint[] => asRecords(departBusInfo).map(readPoint);

/** As the order tells it; empty where none was chosen. */
export function boardingText(item: unknown): string {
  const { departTime, departPlace, backPlace, departRemark } = readPoint(item);
  return departTime ? `${departTime}${departPlace} ${backPlace} ${departRemark}` : '';
}
