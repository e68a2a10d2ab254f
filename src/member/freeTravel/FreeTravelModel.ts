/*
 * Holds the page of free tours: the offers, a notice, the departure city and what is needed to
 * share. `start` sets the city and sets off four loads that don't wait for each other. Shared
 * cards combine two of them, so they must cope with either being absent.
 */
import { WX_APPID } from '../../core/env/editions';
import type { Place } from '../../core/events/appEvents';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord } from '../../core/session/memberRecord';
import { makeModel } from '../../core/util/makeModel';
import { invitePoster } from '../../components/share/invitePoster';
import { PageShare } from '../../components/share/PageShare';
import { departCityOf, firstCity } from '../../travel/shared/departCity';
import { levelTours } from '../../travel/shared/levelTours';
import { travelNotice, travelOffers, travelShare, type TravelOffer } from './freeTravel';

/** Members choose where to travel for free. */
export class FreeTravelModel {
  location = firstCity;
  readonly page: ReturnType<typeof travelOffers>;
  readonly notice: ReturnType<typeof travelNotice>;
  readonly share: PageShare;
  private readonly member: ReturnType<typeof memberRecord>;
  private readonly shared: ReturnType<typeof travelShare>;

  constructor(private readonly needs: ScreenContext) {
    // Has to run before `PageShare` is made: `card` and `poster` are handed over as bare
    // functions, yet they use `this`.
    makeModel(this);
    this.page = travelOffers(needs);
    this.notice = travelNotice(needs);
    this.member = memberRecord(needs);
    this.shared = travelShare(needs);
    this.share = new PageShare(needs, { card: this.card, poster: this.poster, successToast: '分享成功' });
  }

  start(): void {
    const { appStore, life } = this.needs;
    // The place known so far is applied by hand, as the event only tells of later changes.
    this.updateLocationState(appStore.location);
    life.on('changeLocation', this.updateLocationState);
    void this.page.load();
    void this.member.load();
    void this.shared.load();
    void this.notice.load();
  }

  /**
   * A place without a city keeps the previous choice.
   */
  updateLocationState({ city }: Place): void {
    if (city) this.location = departCityOf(city);
  }

  onAdTap({ id }: TravelOffer): void {
    this.needs.navigator.push('lineDetail', { id });
  }

  exchange({ name, level }: TravelOffer): void {
    this.needs.navigator.push('traveClassifyList', levelTours(name, level, this.location));
  }

  /**
   * No card before the share data is there. A missing member record only empties the code and
   * name: the path then ends in `?reCode=`.
   */
  private card() {
    const { value } = this.shared;
    if (!value) return undefined;
    const { reCode = '', nickName = '' } = this.member.value ?? {};
    return {
      webpageUrl: value.webPage,
      path: `${value.page}?reCode=${reCode}`,
      title: value.title,
      desc: nickName,
      thumbUrl: value.picture,
      userName: WX_APPID,
    };
  }

  /**
   * `||` also skips an empty poster text, so the invite poster is fetched then as well.
   */
  private async poster(): Promise<string | undefined> {
    return this.shared.value?.poster || invitePoster(this.needs.api);
  }
}
