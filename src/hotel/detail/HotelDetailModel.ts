/*
 * Holds the state and actions behind a hotel's detail page: which rooms are unfolded, what the
 * sheet tells about, and the ways to a booking. HotelPage loads the hotel and owns the chosen
 * stay. Booking, exchanging and sharing read that stay when they run, so they follow a change of
 * days. The way the page was opened decides the address asked, the rule for bookable days and how
 * far back goes.
 */
import { nightsOf, type Stay } from '../../components/stay/stayDays';
import type { PageShare } from '../../components/share/PageShare';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { NormalHotelDetailUrl, SamsungHotelDetailUrl } from '../../core/api/hotelPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { bookableDays } from '../shared/stay/bookableDays';
import { chosenRoom, type RatePlan, type RoomType } from '../shared/detail/hotelDetail';
import { HotelPage } from '../shared/detail/HotelPage';
import { firstRoom, shareHotel, stayInLink } from '../shared/detail/shareHotel';
import { readHotelDetail, type HotelDetail } from './readHotelDetail';

type Params = { hotelId: Id; stay: Stay; theme: Id; openType: number };

const OpenType = { fromPicker: 1, threeStar: 2 };

/** What a sheet tells about: a room with its plans, or one of them. */
type OpenRoom = { room: RoomType; plan?: RatePlan };

export class HotelDetailModel {
  readonly page: HotelPage<HotelDetail>;
  readonly share: PageShare;
  /** Positions of the rooms whose plans are shown. */
  opened: readonly number[] = [0];
  sheet: OpenRoom | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { hotelId, stay, theme, openType } = params;
    const isThreeStar = openType === OpenType.threeStar;
    const url = NewHotelBaseUrl + (isThreeStar ? SamsungHotelDetailUrl : NormalHotelDetailUrl);
    this.page = new HotelPage(needs, {
      rule: isThreeStar ? bookableDays.threeStar : bookableDays.ordinary,
      stay,
      // The page's stay comes in as from and to and goes out under the server's names. A visitor
      // without an id is sent as member 0.
      ask: (api, { from: arrivalDate, to: departureDate }) =>
        api.get(url, { hotelId, arrivalDate, departureDate, memberId: needs.appStore.id || 0, theme, source: 1 }),
      read: readHotelDetail,
      countedAs: '普通',
    });
    this.share = shareHotel(needs, {
      hotelId,
      member: this.page.member,
      type: 1,
      page: 'page/hotel/pages/home/hotel/hotelDetail/index',
      // Functions rather than values, so that a link carries the stay and the first room as they
      // are when it is made, not as they were at construction.
      more: () => stayInLink(this.page.stay),
      title: (nickName, name) => `[${nickName}送你一间最划算的房间【${name}】`,
      desc: () => ' ',
      hotel: () => firstRoom(this.page.hotel.value),
    });
  }

  start(): Promise<void> {
    return this.page.start();
  }

  /** The picker that a hotel was found in closes with its page. */
  back(): void {
    this.needs.navigator.popN(this.params.openType === OpenType.fromPicker ? 2 : 1);
  }

  toggleRoom(position: number): void {
    // Assigns a new array instead of changing the old one, which is typed readonly. From [0],
    // toggling 2 gives [0, 2], and toggling 0 after that gives [2].
    const isOpen = this.opened.includes(position);
    this.opened = isOpen ? this.opened.filter((one) => one !== position) : [...this.opened, position];
  }

  showRoom(room: RoomType, plan?: RatePlan): void {
    this.sheet = { room, plan };
  }

  closeSheet(): void {
    this.sheet = undefined;
  }

  openIntro(): void {
    // Before the hotel has loaded, the intro page gets an empty record.
    this.needs.navigator.push('hotelDetailIntro', { data: this.page.hotel.value?.base.intro ?? {} });
  }

  book(room: RoomType, plan: RatePlan): void {
    // The theme comes from the page's params, since neither room nor plan carries it here.
    this.bookAs(plan.needsCard, { ...chosenRoom(room, plan), theme: this.params.theme });
  }

  /** The server knows which room it recommends. */
  bookRecommended(): void {
    this.bookAs(true, { isSam: true });
  }

  exchange(): void {
    const { alerts, navigator } = this.needs;
    const { stay, hotel } = this.page;
    // Days are padded texts such as 2026-12-28, so comparing them as text also orders them by
    // date. With today the 25th, the first day that passes is the 28th.
    if (nightsOf(stay) > 1 || stay.from < bookableDays.withVoucher.first()) {
      void alerts.tell('提示', '免费兑换入住时间不能大于1晚且需要提前三天预订');
      return;
    }
    const { base, freeRoom = '' } = hotel.value ?? {};
    navigator.push('freeHotelOrder', { ...this.booking, hotelName: base?.name ?? '', roomName: freeRoom });
  }

  private bookAs(needsCard: boolean, room: object): void {
    // The sheet closes before the check, so it is gone even when mayBook refuses and no order page
    // opens.
    this.closeSheet();
    if (this.page.mayBook(needsCard)) this.needs.navigator.push('hotelOrder', { ...this.booking, ...room });
  }

  /**
   * The part that paid orders and voucher orders have in common. It is spread first, so a field of
   * the same name in the room would win.
   */
  private get booking() {
    const { from, to } = this.page.stay;
    return { hotelId: this.params.hotelId, arrivalDate: from, departureDate: to };
  }
}
