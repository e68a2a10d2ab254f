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
import { readOlderLine, type OlderDeparture, type OlderLine } from './olderLine';

const pageName = '线路详情';

/** A tour of the members' specials. */
export class OlderLineModel {
  /** The date that was tapped last. */
  private tapped: OlderDeparture | undefined = undefined;
  readonly line: Loader<OlderLine>;
  readonly share: PageShare;

  constructor(
    private readonly needs: ScreenContext,
    id: string,
  ) {
    makeModel(this);
    const { api, appStore } = needs;
    const service = new ShareService(needs);
    this.line = new Loader(needs, {
      ask: () => api.get(`${TestLineBaseUrl + LineDetailUrl + pathSegment(id)}/${pathSegment(appStore.id || 0)}`),
      read: readOlderLine,
    });
    this.share = shareTour(needs, {
      id,
      tour: this.line,
      picture: () => service.getLineShareImg(id),
      poster: () => pictureOf(api.get(`${BaseUrlWithoutApp + OlderLinePosterUrl + pathSegment(id)}/${pathSegment(appStore.id)}`)),
      link: () => {
        const { highlight = '', name = '', pictures = [] } = this.line.value ?? {};
        return { title: `${highlight}  ${name}`, picture: pictures[0] ?? '' };
      },
    });
  }

  start(): void {
    this.needs.life.visit(pageName);
    void this.line.load();
  }

  get chosen(): OlderDeparture | undefined {
    return this.tapped ?? this.line.value?.first;
  }

  /** The booking pages have dates of their own, and look for the one of this day. */
  book(departure = this.chosen): void {
    const { navigator, requireLogin } = this.needs;
    const line = this.line.value;
    if (!line || !requireLogin({ delay: 500 })) return;
    this.tapped = departure;
    navigator.push('choiceOutDate', {
      day: departure?.date,
      productId: line.lineId,
      productName: line.name,
      duration: parseInt(line.duration, 10) || 0,
      departInfo: line.departInfo,
      isLeader: 0,
    });
  }
}
