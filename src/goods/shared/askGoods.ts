/*
 * Asks the mall for the detail of one goods, telling it who is looking and from where; the outcome
 * goes back unread, so the caller has to sort out refusals.
 */
import { ShopBaseUrl } from '../../core/api/hosts';
import { ShopPreferentialDetail } from '../../core/api/shopPaths';
import type { Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';

type Params = { id: string; skuId: string; activityId: string };

/** Where the shopper is, as far as the app knows. */
export const positionOf = ({ location: { longitude = 0, latitude = 0 } }: ScreenContext['appStore']) => ({
  lon: longitude,
  lat: latitude,
});

export function askGoods(
  { api, appStore }: Pick<ScreenContext, 'api' | 'appStore'>,
  { id, skuId, activityId }: Params,
): Promise<Outcome> {
  // An empty activityId or a missing member id goes out as 0.
  return api.post(ShopBaseUrl + ShopPreferentialDetail, {
    product_id: id,
    product_sku_id: skuId,
    uid: appStore.id || 0,
    ...positionOf(appStore),
    activityId: activityId || 0,
  });
}
