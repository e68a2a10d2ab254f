import { BaseUrl, BaseUrlWithoutApp, NewBaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { GetShareUrlUrl, RecordShareUrl } from '../../core/api/mainPaths';
import { GetHotelPosterUrl, ShareHotelUrl } from '../../core/api/mainRootPaths';
import { getCommonSharePosterUrl, ShopShareImgURL } from '../../core/api/shopPaths';
import { ShareLineLimitImageUrl } from '../../core/api/tourPaths';
import type { Api } from '../../core/request/api';
import { isOk, pathSegment, type Outcome } from '../../core/request/reply';
import type { AppStore } from '../../core/session/AppStore';
import { asWebAddress, type Id } from '../../core/util/read';
import type { ShareRecordKind, ShareRecordState, ShareType } from './shareCodes';

type HotelCard = { id: Id; prices: Id; priced: Id; preferential: Id; cover: string };

/** The servers draw what is shared, and reward who shares it. A picture that they refuse is undefined. */
export class ShareService {
  constructor(private readonly needs: { api: Api; appStore: Pick<AppStore, 'id'> }) {}

  getShareUrl(): Promise<Outcome> {
    return this.needs.api.post(BaseUrl + GetShareUrlUrl, {}, { as: 'member' });
  }

  postShare(kind: ShareRecordKind, state: ShareRecordState, itemId: Id = 0): Promise<Outcome> {
    const path = [state, kind, pathSegment(itemId)].join('/');
    return this.needs.api.get(BaseUrl + RecordShareUrl + path, {}, { as: 'member', isQuiet: true });
  }

  getShopImage(productId: Id, skuId: Id): Promise<string | undefined> {
    const body = { product_id: productId, product_sku_id: skuId, uid: this.needs.appStore.id };
    return pictureOf(this.needs.api.post(ShopBaseUrl + ShopShareImgURL, body, { as: 'member' }));
  }

  getLineShareImg(lineId: Id): Promise<string | undefined> {
    return pictureOf(this.needs.api.get(NewBaseUrl + ShareLineLimitImageUrl + pathSegment(lineId)));
  }

  getHotelShareImg({ id, prices, priced, preferential, cover }: HotelCard): Promise<string | undefined> {
    const body = { type: 'hotel', id, prices, priced, preferential, cover };
    return pictureOf(this.needs.api.post(BaseUrlWithoutApp + ShareHotelUrl, body));
  }

  getHotelSharePoster(hotelId: Id, isSam: number): Promise<string | undefined> {
    const query = { hotelId, mid: this.needs.appStore.id, isSam };
    return pictureOf(this.needs.api.get(BaseUrlWithoutApp + GetHotelPosterUrl, query));
  }

  getListPoster(shareType: ShareType): Promise<string | undefined> {
    const query = { uid: this.needs.appStore.id, shareType };
    return pictureOf(this.needs.api.get(ShopBaseUrl + getCommonSharePosterUrl, query));
  }
}

/** The picture that an answer names; undefined when the server refuses. */
export async function pictureOf(answer: Promise<Outcome>): Promise<string | undefined> {
  const outcome = await answer;
  return isOk(outcome) ? asWebAddress(outcome.reply.img) : undefined;
}
