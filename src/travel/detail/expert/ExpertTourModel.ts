import type { PageShare } from '../../../components/share/PageShare';
import { pictureOf } from '../../../components/share/ShareService';
import { BaseLeaderUrl } from '../../../core/api/hosts';
import {
  laderLineDetail,
  laderLineDetailNot,
  laderLineDetailOffer,
  laderLineDetailOfferNot,
  shareLine,
  shareLinePhoto,
} from '../../../core/api/leaderPaths';
import { pathSegment } from '../../../core/request/reply';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import type { DepartureStock } from '../../shared/booking';
import { expertGet } from '../../shared/expertGet';
import { shareTour } from '../shared/shareTour';
import { readExpertTour, readOffers, type ExpertTourDetail } from './expertTour';

/** A tour of an expert: one price, a few dates, and the expert's own words. */
export class ExpertTourModel {
  readonly tour: Loader<ExpertTourDetail>;
  readonly offers: Loader<DepartureStock[]>;
  /** The date that was tapped last. */
  private tapped: DepartureStock | undefined = undefined;
  readonly share: PageShare;

  constructor(
    private readonly needs: ScreenContext,
    private readonly id: string,
  ) {
    makeModel(this);
    const at = (path: string) => BaseLeaderUrl + path + pathSegment(id);
    this.tour = new Loader(needs, {
      ask: () => expertGet(needs, { member: at(laderLineDetail), visitor: at(laderLineDetailNot) }),
      read: readExpertTour,
      member: 'orVisitor',
    });
    this.offers = new Loader(needs, {
      ask: () => expertGet(needs, { member: at(laderLineDetailOffer), visitor: at(laderLineDetailOfferNot) }),
      read: (reply) => {
        this.tapped = undefined;
        return readOffers(reply);
      },
      member: 'orVisitor',
    });
    const picture = (path: string) => pictureOf(needs.api.get(at(path), {}, { as: 'leader', leaderId: 0 }));
    this.share = shareTour(needs, {
      id,
      tour: this.tour,
      picture: () => picture(shareLine),
      poster: () => picture(shareLinePhoto),
    });
  }

  start(): void {
    void this.tour.load();
    void this.offers.load();
  }

  /** Without the first dates, the member picks one from the calendar. */
  book(departure = this.chosen): void {
    const { navigator, requireLogin } = this.needs;
    const tour = this.tour.value;
    this.tapped = departure;
    if (!tour || !requireLogin({ delay: 500 })) return;
    navigator.push('choiceOutDate', {
      selectedItem: departure,
      productId: departure?.productId,
      productName: tour.name,
      duration: tour.days,
      departInfo: tour.departInfo,
      deductionPrice: tour.deductionPrice,
      isLeader: 1,
      lineId: this.id,
      leaderId: tour.leaderId,
    });
  }

  private get chosen(): DepartureStock | undefined {
    const { value } = this.offers;
    return value && (this.tapped ?? value[0]);
  }
}
