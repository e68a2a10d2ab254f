import type { PurchaseNotice } from '../../components/motion/VerticalTicker';
import type { PageShare } from '../../components/share/PageShare';
import { ShareService } from '../../components/share/ShareService';
import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl, NewHotelBaseUrl } from '../../core/api/hosts';
import { SamsungHotelDetailUrl } from '../../core/api/hotelPaths';
import { HotelCarouselAdUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { chosenRoom, readBase, readRoom, type RatePlan, type RoomType } from '../../hotel/shared/detail/hotelDetail';
import { HotelPage } from '../../hotel/shared/detail/HotelPage';
import { firstRoom, shareHotel, stayInLink } from '../../hotel/shared/detail/shareHotel';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

function readDetail(reply: Json) {
  const { base, ratePlan } = asRecord(reply.data);
  return { base: readBase(base), rooms: asRecords(ratePlan).map(readRoom), service: asText(asRecord(base).isHasLaundry) };
}

const readNotice = ({ mobile, hotelName, price, vipPrice }: Json): PurchaseNotice => ({
  content: { mobile: asText(mobile), hotelName: asText(hotelName), price: asText(price), vipPrice: asText(vipPrice) },
});

export class ThreeStarDetailModel {
  readonly page: HotelPage<ReturnType<typeof readDetail>>;
  /** What others have bought. */
  readonly notices: Loader<PurchaseNotice[]>;
  readonly share: PageShare;

  constructor(
    private readonly needs: ScreenContext,
    private readonly hotelId: Id,
    stay: Stay,
  ) {
    makeModel(this);
    this.page = new HotelPage(needs, {
      rule: bookableDays.threeStar,
      stay,
      ask: (api, { from: arrivalDate, to: departureDate }) =>
        api.get(NewHotelBaseUrl + SamsungHotelDetailUrl, {
          hotelId,
          arrivalDate,
          departureDate,
          memberId: needs.appStore.id || 0,
        }),
      read: readDetail,
      countedAs: '高星',
    });
    this.notices = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + HotelCarouselAdUrl),
      read: ({ data }) => asRecords(data).map(readNotice),
    });
    this.share = shareHotel(needs, {
      hotelId,
      member: this.page.member,
      type: 1,
      page: 'page/hotel/pages/threeStarsHotelInfo/threeStarsHotelInfo',
      more: () => stayInLink(this.page.stay),
      hotel: () => firstRoom(this.page.hotel.value),
      poster: () => new ShareService(needs).getHotelSharePoster(hotelId, 1),
    });
  }

  start(): void {
    void this.notices.load();
    void this.page.start();
  }

  /** From here on it is an ordinary booking. */
  book(room: RoomType, plan: RatePlan): void {
    if (!this.page.mayBook(plan.needsCard)) return;
    const { from: arrivalDate, to: departureDate } = this.page.stay;
    this.needs.navigator.push('hotelOrder', {
      hotelId: this.hotelId,
      arrivalDate,
      departureDate,
      ...chosenRoom(room, plan),
    });
  }
}
