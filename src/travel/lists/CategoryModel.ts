/*
 * Feeds the category list with pages of tours and, from the same replies, the advertised tours
 * above them. The wishes decide three things together: the address that is asked, the reader for
 * its rows, and the detail page that a tour opens. The specials type must agree in all three,
 * since its rows come from another host.
 */
import { BaseUrl, NewBaseUrl } from '../../core/api/hosts';
import { ShipMoreUrl } from '../../core/api/mainPaths';
import { LineThemeListUrl, LineThemeNominateListUrl } from '../../core/api/tourPaths';
import { pathSegment } from '../../core/request/reply';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecord, asRecords, asText, asWebAddress, type Id } from '../../core/util/read';
import { readSpecial, readTour, type TourItem } from '../shared/tourItem';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
type Wishes = { name: string; type: number; id: string; city: string; propsUrl: string };

const pageName = '线路分类列表';
/** Members' specials come from the main host, and have the older page. */
const specials = 3;
/** Themes whose tours are picked by hand. */
const nominated = ['666', '777'];

/** Tours of one theme, one member level, or one kind of offer. */
export class CategoryModel {
  /**
   * Filled from the replies of the pager below, so it stays empty until one has arrived.
   */
  advertised: { id: Id; picture: string }[] = [];
  readonly tours: Pager<TourItem>;

  constructor(
    private readonly needs: Needs,
    readonly wishes: Wishes,
  ) {
    makeModel(this);
    // Chosen once, as the wishes do not change during the life of the model.
    const read = wishes.type === specials ? readSpecial : readTour;
    this.tours = new Pager(needs, {
      ask: (api, page) => api.get(this.address(page)),
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(data).item).map(read),
      keyOf: ({ id }) => id,
      onReply: ({ data }) => {
        this.advertised = asRecords(asRecord(data).ad).map(({ id, productPic }) => ({
          id: asId(id),
          picture: asText(productPic),
        }));
      },
    });
  }

  start(): void {
    this.needs.life.visit(pageName);
    void this.tours.load();
  }

  /**
   * Specials open the older page; advertised tours go to the newer one whatever the type.
   */
  openTour(id: Id): void {
    this.needs.navigator.push(this.wishes.type === specials ? 'lineDetailOld' : 'lineDetail', { id });
  }

  openAdvertised(id: Id): void {
    this.needs.navigator.push('lineDetail', { id });
  }

  /**
   * A given address wins over type and id. Otherwise type 1 with id 666 and page 2 asks the
   * nominated list, with the path ending in city/666/2.
   */
  private address(page: number): string {
    const { type, id, city, propsUrl } = this.wishes;
    const given = asWebAddress(propsUrl);
    // The page is added with & because a given address already has its query, as the one for a
    // member level does: ?depart=…&id=3.
    if (given) return `${given}&page=${page}`;
    if (type === specials) return `${BaseUrl + ShipMoreUrl + page}/none`;
    const list = type === 2 || nominated.includes(id) ? LineThemeNominateListUrl : LineThemeListUrl;
    return NewBaseUrl + list + [pathSegment(city), pathSegment(id), page].join('/');
  }
}
