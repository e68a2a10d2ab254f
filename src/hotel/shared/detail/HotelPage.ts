import type { Stay } from '../../../components/stay/stayDays';
import type { Api } from '../../../core/request/api';
import type { Outcome } from '../../../core/request/reply';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { memberRecord, type MemberRecord } from '../../../core/session/memberRecord';
import { makeModel } from '../../../core/util/makeModel';
import type { Json } from '../../../core/util/read';
import { beginPage, endPage } from '../../../platform/analytics/analytics';
import { callPhone } from '../../../platform/openUrl/openUrl';
import type { HotelBase } from './hotelDetail';
import { StayChoice, type StayRule } from '../stay/StayChoice';

type Settings<Hotel> = {
  rule: StayRule;
  stay: Stay;
  ask: (api: Api, stay: Stay) => Promise<Outcome>;
  read: (reply: Json) => Hotel;
  /** The rooms on show are for other guests than the page says. */
  isForOthers?: () => boolean;
  /** Stands behind the hotel's name in the statistics; without it the page is not counted. */
  countedAs?: string;
};

/** The page of one hotel of any kind, for the days that are chosen on it. */
export class HotelPage<Hotel extends { base: HotelBase }> {
  readonly hotel: Loader<Hotel>;
  readonly member: Loader<MemberRecord>;
  readonly days: StayChoice;
  /** The days whose rooms are shown. */
  private shownStay: Stay | undefined = undefined;

  constructor(
    private readonly needs: ScreenContext,
    private readonly settings: Settings<Hotel>,
  ) {
    makeModel(this);
    const { rule, stay, ask, read } = settings;
    this.days = new StayChoice(needs.life, rule, stay, this.changeDays);
    this.hotel = new Loader(needs, {
      ask: (api) => ask(api, this.stay),
      read: (reply) => {
        this.shownStay = this.stay;
        return read(reply);
      },
      renews: true,
    });
    this.member = memberRecord(needs);
  }

  get stay(): Stay {
    return this.days.stay;
  }

  /** The rooms on show, and their prices, do not belong to what the page says. */
  get isOutdated(): boolean {
    return this.shownStay !== this.stay || (this.settings.isForOthers?.() ?? false);
  }

  async start(): Promise<void> {
    this.needs.life.onEnd(() => this.count(endPage));
    this.days.start();
    void this.member.load();
    await this.load();
  }

  async load(): Promise<void> {
    await this.hotel.load();
    if (this.hotel.value) this.count(beginPage);
  }

  /** Days whose rooms did not come give way to those on show, so that no price stands under days of others. */
  private async changeDays(): Promise<void> {
    await this.load();
    if (!this.hotel.busy && this.shownStay) this.days.stay = this.shownStay;
  }

  call(): void {
    const phone = this.hotel.value?.base.phone;
    if (phone) void callPhone(phone);
    else this.needs.HUD.show('暂无联系电话');
  }

  openMap(): void {
    const { name = '', lat = '', lon = '' } = this.hotel.value?.base ?? {};
    this.needs.navigator.push('hotelMap', { name, lat, lon });
  }

  openBanner(): void {
    const banner = this.hotel.value?.base.centerBanner;
    if (banner?.id) this.needs.navigator.open(banner);
  }

  /** Who may not book yet is led to the login, or to the cards. Until the member is known, the server judges. */
  mayBook(needsCard: boolean): boolean {
    const { navigator, requireLogin } = this.needs;
    if (!requireLogin({ delay: 500 })) return false;
    if (!needsCard || this.member.value?.typeId !== 0) return true;
    navigator.push('newMemberCard', {}, 'bottom');
    return false;
  }

  private count(tell: (page: string) => void): void {
    const { countedAs } = this.settings;
    if (countedAs) tell(`${this.hotel.value?.base.name ?? ''}[${countedAs}]`);
  }
}
