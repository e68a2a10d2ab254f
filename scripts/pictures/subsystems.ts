import { account } from './account';
import type { Pictures } from './art';
import { community } from './community';
import { fuel } from './fuel';
import { hotel } from './hotel';
import { mall } from './mall';
import { member } from './member';
import { orders } from './orders';
import { travel } from './travel';
import { travelBooking } from './travelBooking';
import { wallet } from './wallet';

export const subsystems: Pictures = {
  ...account,
  ...mall,
  ...orders,
  ...member,
  ...travel,
  ...travelBooking,
  ...hotel,
  ...wallet,
  ...community,
  ...fuel,
};
