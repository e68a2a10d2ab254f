/*
 * Reads made-to-order journey orders from server replies, as short rows for the list and in full
 * for the detail page, with one shared wording for the party.
 */
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { companyTour } from './CustomTripModel';

/**
 * Children are mentioned only above zero: 2 and 1 give 2成人1儿童, 2 and 0 give 2成人.
 */
const readParty = ({ adultnum, childnum }: Json) =>
  `${asNumber(adultnum)}成人${asNumber(childnum) > 0 ? `${asNumber(childnum)}儿童` : ''}`;

export const readCustomRow = (row: Json) => ({
  orderSn: asText(row.ordersn),
  name: asText(row.productName),
  type: asText(row.typeName),
  state: asText(row.statusName),
  start: asText(row.starttime),
  party: readParty(row),
});

/**
 * A company order shows the company's name as its kind; any other type reads 私人定制.
 */
export function readCustomOrder(reply: Json) {
  const data = asRecord(reply.data);
  return {
    orderSn: asText(data.ordersn),
    name: asText(data.productName),
    orderedAt: asText(data.created_at),
    start: asText(data.starttime),
    end: asText(data.endtime),
    party: readParty(data),
    from: asText(data.leavecity),
    to: asText(data.aimcity),
    contact: { name: asText(data.contacts), phone: asText(data.mobile), email: asText(data.email) },
    kind: asNumber(data.type) === companyTour ? asText(data.enterprise_name) : '私人定制',
    budget: asText(data.budget),
    remarks: asText(data.remarks),
  };
}
