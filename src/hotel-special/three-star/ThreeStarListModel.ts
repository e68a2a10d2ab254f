import { NewHotelBaseUrl } from '../../core/api/hosts';
import { SamsungListUrl } from '../../core/api/hotelPaths';
import type { Stay } from '../../components/stay/stayDays';
import type { JumpRecord } from '../../core/navigation/jumpTable';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { beijing, type HotelCity } from '../../hotel/shared/search/hotelCity';
import { readHotelItem, type HotelItem } from '../../hotel/shared/search/hotelItem';
import { anywhere, HotelSearch } from '../../hotel/shared/search/HotelSearch';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';

const pageName = '高星酒店列表';

type Places = { districtId: Id; zoneId: Id; brandId: Id };
const none: Places = { districtId: 0, zoneId: '', brandId: '' };

function readRow(row: Json): HotelItem {
  const hotel = readHotelItem(row);
  const isNear = asNumber(row.distance, 1) !== 0;
  return { ...hotel, satisfaction: `${hotel.satisfaction}%`, distance: isNear ? `距您${hotel.distance}` : '' };
}

export class ThreeStarListModel {
  readonly search: HotelSearch<HotelItem, Places>;
  districts: readonly { id: Id; title: string }[] = [];
  picture = '';
  private banner: JumpRecord = {};

  constructor(
    private readonly needs: ScreenContext,
    { address, stay }: { address: HotelCity; stay: Stay },
  ) {
    makeModel(this);
    const { latitude, longitude } = asRecord(needs.appStore.location);
    const isLocated = latitude !== undefined && longitude !== undefined;
    this.search = new HotelSearch(needs, {
      rule: bookableDays.threeStar,
      stay,
      // Only mainland cities have such hotels.
      wish: {
        address: address.isGat === 0 ? address : beijing,
        place: isLocated ? { lat: asNumber(latitude), lang: asNumber(longitude) } : anywhere,
      },
      none,
      ask: (api, page) => {
        const { address, stay, keyword, place, filters } = this.search;
        const { districtId, zoneId, brandId } = filters.chosen;
        return api.post(NewHotelBaseUrl + SamsungListUrl, {
          cityCode: address.id,
          page,
          memberId: needs.appStore.id || 0,
          districtId,
          arrivalDate: stay.from,
          departureDate: stay.to,
          keyword,
          lng: place.lang,
          lat: place.lat,
          zoneId,
          brandId,
        });
      },
      end: pageEnd.empty,
      rows: ({ list }) => asRecords(list).map(readRow),
      keyOf: ({ hotelId }) => hotelId,
      onReply: this.onReply,
    });
  }

  start(): void {
    this.needs.life.visit(pageName);
    this.search.start();
  }

  /** A second tap on a district takes it back. */
  onDistrictTap(districtId: Id): void {
    const { filters } = this.search;
    if (filters.chosen.districtId === districtId) filters.choose({ districtId: 0 });
    else this.findOnly({ districtId });
  }

  chooseCity(): void {
    this.search.chooseCity({
      openType: 3,
      setAddress: (city) => {
        this.search.address = city;
        this.findOnly({});
      },
    });
  }

  choosePlace(): void {
    this.needs.navigator.push('samsungArea', {
      cityCode: this.search.address.id,
      setDistrict: (districtId) => this.findOnly({ districtId }),
      setZone: (zoneId) => this.findOnly({ zoneId }),
      setBranch: (brandId) => this.findOnly({ brandId }),
      setKeyWord: (keyword) => this.findOnly({}, keyword),
    });
  }

  openBanner(): void {
    this.needs.navigator.open(this.banner);
  }

  onHotelTap({ hotelId, isSellOut }: HotelItem): void {
    const { HUD, navigator } = this.needs;
    if (isSellOut) return HUD.show('该酒店已售罄');
    const { from: arrivalDate, to: departureDate } = this.search.stay;
    navigator.push('samsungDetail', { hotelId, arrivalDate, departureDate });
  }

  /** One wish at a time: each takes the place of all others, and of the guest's own place. */
  private findOnly(place: Partial<Places>, keyword = ''): void {
    this.search.keyword = keyword;
    this.search.place = anywhere;
    this.search.filters.choose({ ...none, ...place });
  }

  private onReply({ samPicUrl, samBanner, district, totalCount }: Json, page: number): void {
    this.picture = asText(samPicUrl);
    this.banner = asRecord(samBanner);
    this.districts = asRecords(district).map(({ districtId, title }) => ({ id: asId(districtId), title: asText(title) }));
    if (page === 1 && this.search.pager.rows.length) this.needs.HUD.show(`共${asNumber(totalCount)}家`);
  }
}
