/*
 * Runs the page of a hotel abroad, where rooms depend on the guests as well as on the days. The
 * party being asked for and the party whose rooms are on show are kept apart: a reply that is read
 * makes the first into the second, and a failed request puts the earlier party back. The guest
 * screen reports its changes through callbacks, and booking passes the current party and stay on
 * to the order form.
 */
import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { overseaHotelDetailUrl } from '../../core/api/mainPaths';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { HotelPage } from '../../hotel/shared/detail/HotelPage';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';
import { readOverseasHotel, type OverseasHotel, type OverseasPlan } from './overseasRooms';
import { couple, noChildren, type ChildSlot } from './party';

type Params = { hotelId: Id; cityCode: Id; stay: Stay };

export class OverseasDetailModel {
  readonly page: HotelPage<OverseasHotel>;
  party = couple;
  /** Those whose rooms are shown. */
  private shownParty = couple;
  /**
   * The child entries as the guest screen keeps them, held here so that it can open with them
   * again. Requests use the party's childAges instead.
   */
  private children: readonly ChildSlot[] = noChildren;

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Params,
  ) {
    makeModel(this);
    const { hotelId, cityCode, stay } = params;
    this.page = new HotelPage(needs, {
      rule: bookableDays.abroad,
      stay,
      ask: async (api, { from: arrivalDate, to: departureDate }) => {
        // Held from before the request. If the guests change while it is under way, this.party is
        // a different object, and a failure does not undo the newer choice.
        const { party } = this;
        const { adults, childAges, roomNum } = party;
        const memberId = needs.appStore.id || 0;
        const guests = { adults, childAges, memberId, source: 1, roomNum };
        // An empty city code becomes undefined, so '' is not sent as a city.
        const place = { cityCode: cityCode === '' ? undefined : cityCode, hotelId };
        const outcome = await api.get(BaseUrl + overseaHotelDetailUrl, { ...place, arrivalDate, departureDate, ...guests });
        // Guests whose rooms did not come give way to those on show, as days do.
        if (!isOk(outcome) && this.party === party) this.party = this.shownParty;
        return outcome;
      },
      read: (reply) => {
        // The party counts as shown only now that its reply is being read, not when it was asked
        // for.
        this.shownParty = this.party;
        return readOverseasHotel(reply);
      },
      // Compared by identity, not by numbers. setChildCount makes a new object, so even the same
      // numbers confirmed again count as other guests until a reply is read.
      isForOthers: () => this.party !== this.shownParty,
    });
  }

  start(): Promise<void> {
    return this.page.start();
  }

  onAddChildrenTap(): void {
    const { adults, childCount, roomNum } = this.party;
    this.needs.navigator.push('overSeaHotelCustomerType', {
      adultCount: adults,
      childCount,
      childList: this.children,
      roomNum,
      // Only remembers the entries; it neither changes the party nor loads anything.
      keepChildren: (children) => {
        this.children = children;
      },
      // Replaces the party as a whole instead of changing its fields, which the comparisons by
      // identity above depend on.
      setChildCount: (newAdults, newCount, childAges, rooms) => {
        this.party = { adults: newAdults, childCount: newCount, childAges, roomNum: rooms };
        // For members the page asks again by itself whenever they come back to it.
        if (!this.needs.appStore.isLogin) void this.page.load();
      },
    });
  }

  /**
   * Does nothing until the hotel is loaded, or if it has no facility text to show.
   */
  openIntro(): void {
    const about = this.page.hotel.value?.about;
    if (about?.facility) this.needs.navigator.push('overSeaHotelIntro', about);
  }

  /** The form begins with one room, whatever was searched for. */
  book({ productId, rpType }: OverseasPlan): void {
    // mayBook decides whether the booking goes on, and it is told whether the plan's rpType is 1.
    // On a refusal nothing is pushed.
    if (!this.page.mayBook(rpType === 1)) return;
    const { hotelId, cityCode } = this.params;
    const { adults, childAges } = this.party;
    const { from: arrivalDate, to: departureDate } = this.page.stay;
    // The name may not be there yet, in which case the form gets ''.
    const hotelName = this.page.hotel.value?.base.name ?? '';
    const guests = { adults, childAges };
    this.needs.navigator.push('overSeaHotelFillOrder', {
      hotelId,
      arrivalDate,
      departureDate,
      ...guests,
      productId,
      rpType,
      hotelName,
      cityId: cityCode,
    });
  }
}
