import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { OilOrderList } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';

export const fuelStatus = { unpaid: 0, paid: 1, cancelled: 2 } as const;

export type FuelOrder = {
  orderNo: string;
  gasName: string;
  /** The grade. */
  name: string;
  litre: string;
  /** One of `fuelStatus`. */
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

/** `type` 0 asks for all, else for those of a status. */
export const askFuelOrders = (api: Api, type: number, page: number): Promise<Outcome> =>
  api.post(LunvikShopBaseUrl + OilOrderList, { page, type, pageSize: 10 }, { as: 'member' });

export const readFuelOrders = ({ data }: Json): FuelOrder[] => asRecords(asRecord(data).list).map(readFuelOrder);
