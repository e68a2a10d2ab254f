import { param, type ParamValues } from '../../core/screen/params';

/** One goods in one sale: what its page is opened with. */
export const saleParams = { id: param.text(), skuId: param.text(), activityId: param.text() };
export type SaleParams = ParamValues<typeof saleParams>;
