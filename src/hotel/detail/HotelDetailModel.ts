import { firstNight, nightsOf, stayFrom, type Stay } from '../../components/stay/stayDays';
import type { PageShare } from '../../components/share/PageShare';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { NormalHotelDetailUrl, SamsungHotelDetailUrl } from '../../core/api/hotelPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord, type MemberRecord } from '../../core/session/memberRecord';
import { addDays, nightsBetween, today } from '../../core/util/days';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { beginPage, endPage } from '../../platform/analytics/analytics';
import { callPhone } from '../../platform/openUrl/openUrl';
import type { RatePlan, RoomType } from '../shared/hotelDetail';
import { renewStay } from '../shared/stayParams';
import { readHotelDetail, type HotelDetail } from './readHotelDetail';
import { shareHotel } from '../shared/shareHotel';

type Params = { hotelId: Id; stay: Stay; theme: Id; openType: number; memberType: number };

/** What a sheet tells about: a room with its plans, or one of them. */
export type OpenRoom = { room: RoomType; plan?: RatePlan };

export class HotelDetailModel {
  readonly hotel: Loader<HotelDetail>;
  readonly member: Loader<MemberRecord>;
  readonly share: PageShare;
  stay: Stay = stayFrom(firstNight());
  isChoosingStay = false;
  /** Positions of the rooms whose plans are shown. */
  opened: readonly number[] = [0];
  sheet: OpenRoom | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { hotelId, stay, theme, openType } = params;
    this.stay = stay;
    const url = NewHotelBaseUrl + (openType === 2 ? SamsungHotelDetailUrl : NormalHotelDetailUrl);
    this.hotel = new Loader(needs, {
      ask: (api) =>
        api.get(url, {
          hotelId,
          arrivalDate: this.stay.from,
          departureDate: this.stay.to,
          memberId: needs.appStore.id || 0,
          theme,
          source: 1,
        }),
      read: readHotelDetail,
    });
    this.member = memberRecord(needs);
    this.share = shareHotel(needs, {
      hotelId,
      member: this.member,
      type: 1,
      page: 'page/hotel/pages/home/hotel/hotelDetail/index',
      more: () => `&sdate=${this.stay.from}&edate=${this.stay.to}`,
      title: (nickName, name) => `[${nickName}送你一间最划算的房间【${name}】`,
      hotel: () => {
        const { base, rooms: [room] = [] } = this.hotel.value ?? {};
        return base && room && { name: base.name, cover: base.banner[0] ?? '', price: room.lowRate, vipPrice: room.vipPrice };
      },
    });
  }

  async start(): Promise<void> {
    this.needs.life.onEnd(() => endPage(this.pageName));
    renewStay(this.needs.life, this);
    void this.member.load();
    await this.load();
  }

  async load(): Promise<void> {
    await this.hotel.load();
    if (this.hotel.value) beginPage(this.pageName);
  }

  get firstDay() {
    return this.params.openType === 2 ? addDays(today(), 3) : firstNight();
  }

  /** The picker that a hotel was found in closes with its page. */
  back(): void {
    this.needs.navigator.popN(this.params.openType === 1 ? 2 : 1);
  }

  openStay(isOpen: boolean): void {
    this.isChoosingStay = isOpen;
  }

  confirmDate(stay: Stay): void {
    this.stay = stay;
    void this.load();
  }

  toggleRoom(position: number): void {
    const isOpen = this.opened.includes(position);
    this.opened = isOpen ? this.opened.filter((one) => one !== position) : [...this.opened, position];
  }

  showRoom(room: RoomType, plan?: RatePlan): void {
    this.sheet = { room, plan };
  }

  closeSheet(): void {
    this.sheet = undefined;
  }

  call(): void {
    void callPhone(this.hotel.value?.base.phone ?? '');
  }

  openMap(): void {
    const { name = '', lat = '', lon = '' } = this.hotel.value?.base ?? {};
    this.needs.navigator.push('hotelMap', { name, lat, lon });
  }

  openIntro(): void {
    this.needs.navigator.push('hotelDetailIntro', { data: this.hotel.value?.base.intro ?? {} });
  }

  openBanner(): void {
    const banner = this.hotel.value?.base.centerBanner;
    if (banner?.id) this.needs.navigator.open(banner);
  }

  book(room: RoomType, { rpType, roomTypeId, ratePlanId, sourceType }: RatePlan): void {
    this.bookAs(rpType === 1 || rpType === 2, {
      roomId: room.roomId,
      roomTypeId,
      ratePlanId,
      isFree: 0,
      sourceType,
      rpType,
      theme: this.params.theme,
    });
  }

  /** The server knows which room it recommends. */
  bookRecommended(): void {
    this.bookAs(true, { isSam: true });
  }

  async exchange(): Promise<void> {
    const { alerts, navigator } = this.needs;
    const { from, to } = this.stay;
    if (nightsOf(this.stay) > 1 || nightsBetween(today(), from) < 3)
      return alerts.tell('提示', '免费兑换入住时间不能大于1晚且需要提前三天预订');
    const { base, freeRoom = '' } = this.hotel.value ?? {};
    const { hotelId } = this.params;
    navigator.push('freeHotelOrder', {
      hotelId,
      arrivalDate: from,
      departureDate: to,
      hotelName: base?.name ?? '',
      roomName: freeRoom,
    });
  }

  private bookAs(needsCard: boolean, room: object): void {
    const { navigator, requireLogin } = this.needs;
    this.closeSheet();
    if (!requireLogin({ delay: 500 })) return;
    if (needsCard && !this.holdsCard) return navigator.push('newMemberCard', {}, 'bottom');
    navigator.push('hotelOrder', {
      hotelId: this.params.hotelId,
      arrivalDate: this.stay.from,
      departureDate: this.stay.to,
      ...room,
    });
  }

  private get holdsCard(): boolean {
    return (this.member.value?.typeId ?? this.params.memberType) !== 0;
  }

  private get pageName(): string {
    return `${this.hotel.value?.base.name ?? ''}[普通]`;
  }
}
