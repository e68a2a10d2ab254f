import type { PriceStars } from '../../components/stay/priceStars';
import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { overseaHotelListUrl } from '../../core/api/mainPaths';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, asTexts, type Id, type Json } from '../../core/util/read';
import type { HotelCity } from '../../hotel/shared/search/hotelCity';
import { HotelSearch } from '../../hotel/shared/search/HotelSearch';
import { anySortedPriceStars, type SortedPriceStars } from '../../hotel/shared/search/searchMenus';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

const readRow = (row: Json) => ({
  hotelId: asId(row.hotelId),
  picture: asText(row.image),
  name: asText(row.hotelNameCn),
  otherName: asText(row.hotelNameEn),
  kind: asText(row.starRate),
  score: asNumber(row.score),
  place: asText(row.address),
  price: asText(row.price),
  tags: asTexts(row.tag),
  isSellOut: asNumber(row.isSellOut) === 1,
});

type OverseasHotelRow = ReturnType<typeof readRow>;
type Params = { address: HotelCity; stay: Stay; priceStars: PriceStars };

export class OverseasListModel {
  readonly search: HotelSearch<OverseasHotelRow, SortedPriceStars>;

  constructor(
    private readonly needs: ScreenContext,
    { address, stay, priceStars }: Params,
  ) {
    makeModel(this);
    this.search = new HotelSearch(needs, {
      rule: bookableDays.abroad,
      stay,
      wish: { address },
      none: anySortedPriceStars,
      ask: (api, page) => {
        const {
          address: city,
          stay: { from, to },
          keyword,
          filters,
        } = this.search;
        const { sort, starRate, lowRate, highRate } = filters.chosen;
        return api.post(BaseUrl + overseaHotelListUrl, {
          cityCode: city.id,
          arrivalDate: from,
          departureDate: to,
          sort,
          keyword,
          page,
          starRate,
          lowRate,
          highRate,
          memberId: needs.appStore.id || 0,
          source: 1,
        });
      },
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(data).list).map(readRow),
      keyOf: ({ hotelId }) => hotelId,
      onReply: ({ data }, page) => {
        const total = asNumber(asRecord(data).totalCount);
        if (page === 1 && total > 0) needs.HUD.show(`共${total}家`);
      },
    });
    this.search.filters.set(priceStars);
  }

  start(): void {
    this.search.start();
  }

  chooseCity(): void {
    const { address, chooseCity, find } = this.search;
    chooseCity({ openType: address.isGat, setAddress: (city) => find({ address: city }) });
  }

  open(hotelId: Id): void {
    const { stay, address } = this.search;
    this.needs.navigator.push('overSeaHotelDetail', {
      hotelId,
      arrivalDate: stay.from,
      departureDate: stay.to,
      cityCode: address.id,
    });
  }
}
