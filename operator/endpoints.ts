import { accountEndpoints } from './account/endpoints';
import { activityEndpoints } from './activities/endpoints';
import { communityEndpoints } from './community/endpoints';
import { specialHotelEndpoints } from './hotel-special/endpoints';
import { fuelEndpoints } from './fuel/endpoints';
import { hotelEndpoints } from './hotel/endpoints';
import { controlEndpoints } from './kernel/control';
import { mallEndpoints } from './mall/endpoints';
import { mapEndpoints } from './map/endpoints';
import { memberEndpoints } from './member/endpoints';
import { memberRecordEndpoints } from './people/memberRecord';
import type { Operator } from './operator';
import { mallOrderEndpoints } from './orders/endpoints';
import { payEndpoints } from './pay/endpoints';
import { pictureEndpoints } from './pictures/endpoints';
import { regionEndpoints } from './regions/endpoints';
import { shareEndpoints } from './share/endpoints';
import { startUpEndpoints } from './startUp/endpoints';
import { tourBookingEndpoints } from './travel-booking/endpoints';
import { tourEndpoints } from './travel/endpoints';
import { walletEndpoints } from './wallet/endpoints';
import { uploadEndpoints } from './uploads/endpoints';

/** The answers of every part of the app. Add yours here. */
export const allEndpoints: ((op: Operator) => void)[] = [
  controlEndpoints,
  payEndpoints,
  pictureEndpoints,
  regionEndpoints,
  shareEndpoints,
  startUpEndpoints,
  mapEndpoints,
  memberRecordEndpoints,
  mallEndpoints,
  mallOrderEndpoints,
  activityEndpoints,
  accountEndpoints,
  memberEndpoints,
  hotelEndpoints,
  specialHotelEndpoints,
  tourEndpoints,
  communityEndpoints,
  fuelEndpoints,
  walletEndpoints,
  uploadEndpoints,
  tourBookingEndpoints,
];
