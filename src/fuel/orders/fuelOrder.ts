import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { OilOrderList } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

export type FuelOrder = {
  orderNo: string;
  gasName: string;
  /** The grade. */
  name: string;
  litre: string;
  /** 0 unpaid, 1 paid, 2 cancelled. */
  status: number;
  created_at: string;
  amountGun: string;
};

export const readFuelOrder = (value: unknown): FuelOrder => {
  const row = asRecord(value);
  return {
    orderNo: asText(row.orderNo),
    gasName: asText(row.gasName),
    name: asText(row.name),
    litre: asText(row.litre),
    status: asNumber(row.status),
    created_at: asText(row.created_at),
    amountGun: asText(row.amountGun),
  };
};

/** `type` 0 asks for all, 1 for paid and 2 for cancelled ones. */
export const askFuelOrders = (api: Api, type: number, page: number): Promise<Outcome> =>
  api.post(LunvikShopBaseUrl + OilOrderList, { page, type, pageSize: 10 }, { as: 'member' });

export const readFuelOrders = ({ data }: Json): FuelOrder[] => asRecords(asRecord(data).list).map(readFuelOrder);
