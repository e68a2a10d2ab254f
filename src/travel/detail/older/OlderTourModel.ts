import type { PageShare } from '../../../components/share/PageShare';
import { pictureOf, ShareService } from '../../../components/share/ShareService';
import { BaseUrlWithoutApp, TestLineBaseUrl } from '../../../core/api/hosts';
import { LineDetailUrl } from '../../../core/api/mainPaths';
import { OlderLinePosterUrl } from '../../../core/api/mainRootPaths';
import { pathSegment } from '../../../core/request/reply';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { shareTour } from '../shared/shareTour';
import { readOlderTour, type OlderDeparture, type OlderTourDetail } from './olderTour';

const pageName = '线路详情';

/** A tour of the members' specials. */
export class OlderTourModel {
  /** The date that was tapped last. */
  private tapped: OlderDeparture | undefined = undefined;
  readonly tour: Loader<OlderTourDetail>;
  readonly share: PageShare;

  constructor(
    private readonly needs: ScreenContext,
    id: string,
  ) {
    makeModel(this);
    const { api, appStore } = needs;
    const service = new ShareService(needs);
    this.tour = new Loader(needs, {
      ask: () => api.get(`${TestLineBaseUrl + LineDetailUrl + pathSegment(id)}/${pathSegment(appStore.id || 0)}`),
      read: readOlderTour,
    });
    this.share = shareTour(needs, {
      id,
      tour: this.tour,
      picture: () => service.getLineShareImg(id),
      poster: () => pictureOf(api.get(`${BaseUrlWithoutApp + OlderLinePosterUrl + pathSegment(id)}/${pathSegment(appStore.id)}`)),
      link: () => {
        const { highlight = '', name = '', pictures = [] } = this.tour.value ?? {};
        return { title: `${highlight}  ${name}`, picture: pictures[0] ?? '' };
      },
    });
  }

  start(): void {
    this.needs.life.visit(pageName);
    void this.tour.load();
  }

  get chosen(): OlderDeparture | undefined {
    return this.tapped ?? this.tour.value?.first;
  }

  /** The booking pages have dates of their own, and look for the one of this day. */
  book(departure = this.chosen): void {
    const { navigator, requireLogin } = this.needs;
    const tour = this.tour.value;
    if (!tour || !requireLogin({ delay: 500 })) return;
    this.tapped = departure;
    navigator.push('choiceOutDate', {
      day: departure?.date,
      productId: tour.lineId,
      productName: tour.name,
      duration: parseInt(tour.duration, 10) || 0,
      departInfo: tour.departInfo,
      isLeader: 0,
    });
  }
}
