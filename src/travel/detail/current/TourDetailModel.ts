import type { PageShare } from '../../../components/share/PageShare';
import { pictureOf, ShareService } from '../../../components/share/ShareService';
import { NewBaseUrl } from '../../../core/api/hosts';
import { LineDetails, LineDetailsCollect, LineDetailsText, LinePosterUrl } from '../../../core/api/tourPaths';
import { isOk, messageOf, pathSegment, type Outcome } from '../../../core/request/reply';
import { Latch } from '../../../core/screen/Latch';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asNumber, type Id, type Json } from '../../../core/util/read';
import type { DepartureStock } from '../../shared/booking';
import { shareTour } from '../shared/shareTour';
import { readTourDetail, type Journey, type TourDetail } from './tourDetail';
import { readTripText, type TripText } from './tripText';

/** Members' pages that a tour leads to. */
type MemberPage = 'newMemberCard' | 'memberFreePage' | 'exchange' | 'MirelBiRules';

export class TourDetailModel {
  journey: Journey | undefined = undefined;
  departure: DepartureStock | undefined = undefined;
  isCollected = false;
  /** The answer to the last change never came. */
  private isCollectionLost = false;
  /** How the tour's text comes; it is told when the text is asked for. */
  private isText = 0;
  readonly tour: Loader<TourDetail>;
  /** Of the text's sections, which all journeys of a tour have: their bar stays while another text comes. */
  titles: readonly string[] = [];
  /** Of the chosen journey. */
  readonly text: Loader<TripText>;
  readonly share: PageShare;
  readonly collecting = new Latch();

  constructor(
    private readonly needs: ScreenContext,
    readonly params: { id: Id; selfOperated: number },
  ) {
    makeModel(this);
    const { api, appStore } = needs;
    const { id } = params;
    const service = new ShareService(needs);
    this.tour = new Loader(needs, {
      ask: this.askTour,
      read: (reply) => this.take(readTourDetail(reply)),
      member: 'orVisitor',
    });
    this.text = new Loader(needs, {
      ask: () => api.get(NewBaseUrl + LineDetailsText, { id, jid: this.journey?.id ?? 0, is_text: this.isText }),
      read: (reply) => {
        const text = readTripText(reply, this.isText === 0);
        this.titles = text.kind === 'days' ? text.titles : [];
        return text;
      },
    });
    this.share = shareTour(needs, {
      id,
      tour: this.tour,
      picture: () => service.getLineShareImg(id),
      poster: () => pictureOf(api.get(`${NewBaseUrl + LinePosterUrl + pathSegment(id)}/${pathSegment(appStore.id)}`)),
    });
  }

  start(): void {
    void this.tour.load();
  }

  chooseJourney(journey: Journey): void {
    if (journey.id !== this.journey?.id) this.select(journey);
  }

  /** A visitor finds the date chosen behind the login. */
  chooseDeparture(departure: DepartureStock): void {
    this.departure = departure;
    this.book();
  }

  book(): void {
    const { requireLogin, navigator } = this.needs;
    const tour = this.tour.value;
    const { journey, departure } = this;
    if (!tour || !journey || !departure || !requireLogin({ delay: 500 })) return;
    navigator.push('choiceOutDate', {
      selectedItem: departure,
      productId: this.params.id,
      productName: tour.name,
      duration: journey.days,
      departInfo: journey.departInfo,
      deductionPrice: departure.deductionPrice,
      isLeader: 0,
      isMember: tour.isMember,
      journeyId: journey.id,
      chapter: departure.chapter,
      memberLevelInfo: tour.level,
      info: tour.info,
    });
  }

  openMemberPage(page: MemberPage): void {
    if (!this.needs.requireLogin({ delay: 500 })) return;
    this.needs.navigator.push(page, { vipLevel: this.tour.value?.isMember });
  }

  async collect(): Promise<void> {
    const { api, HUD, requireLogin } = this.needs;
    if (!requireLogin({ delay: 500 })) return;
    await this.collecting.run(async () => {
      const wanted = !this.isCollected;
      if (this.isCollectionLost && !(await this.findCollection())) return;
      if (this.isCollected === wanted) return;
      const body: Json = { productId: this.params.id };
      const outcome = await api.post(NewBaseUrl + LineDetailsCollect, body, { as: 'member' });
      this.isCollectionLost = outcome.kind === 'none';
      if (isOk(outcome)) this.isCollected = asNumber(outcome.reply.data) !== 0;
      else HUD.show(messageOf(outcome));
    });
  }

  private askTour(): Promise<Outcome> {
    const { api, appStore } = this.needs;
    return api.get(NewBaseUrl + LineDetails, { id: this.params.id, uid: appStore.id || 0 });
  }

  /** Each change turns the one before, so one more would undo what was lost. */
  private async findCollection(): Promise<boolean> {
    const outcome = await this.askTour();
    if (!isOk(outcome)) {
      this.needs.HUD.show(messageOf(outcome));
      return false;
    }
    this.isCollectionLost = false;
    this.isCollected = readTourDetail(outcome.reply).isCollected;
    return true;
  }

  /** Each answer begins with the first journey and its first date. */
  private take(tour: TourDetail): TourDetail {
    this.isCollected = tour.isCollected;
    this.isCollectionLost = false;
    this.isText = tour.isText;
    this.select(tour.journeys[0]);
    return tour;
  }

  /** With the text of that journey; another one's would tell of other days. */
  private select(journey: Journey | undefined): void {
    if (journey?.id !== this.journey?.id) this.text.reset();
    this.journey = journey;
    this.departure = journey?.departures[0];
    void this.text.load();
  }
}
