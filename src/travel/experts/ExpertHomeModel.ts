import { briefInfo, briefNotInfo, lineListNotPage, lineListPage } from '../../core/api/leaderAddresses';
import { pathSegment } from '../../core/request/reply';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import type { Id } from '../../core/util/read';
import { expertGet } from '../shared/expertGet';
import type { ExpertProfile } from '../shared/ExpertHeader';
import { readExpertTours, readProfile, type ExpertTour } from './expertHome';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** One expert, and the tours that they lead. */
export class ExpertHomeModel {
  readonly profile: Loader<ExpertProfile>;
  readonly tours: Pager<ExpertTour>;

  constructor(
    private readonly needs: Needs,
    id: string,
  ) {
    makeModel(this);
    const segment = pathSegment(id);
    this.profile = new Loader(needs, {
      ask: () => expertGet(needs, { member: briefInfo, visitor: briefNotInfo + segment, leaderId: id }),
      read: readProfile,
      member: 'orVisitor',
    });
    this.tours = new Pager(needs, {
      ask: (_api, page) =>
        expertGet(needs, {
          member: lineListPage + page,
          visitor: `${lineListNotPage + segment}/${page}`,
          leaderId: id,
        }),
      end: pageEnd.totalIfKnown(({ last_page }) => last_page),
      rows: readExpertTours,
      keyOf: (tour) => tour.id,
      member: 'orVisitor',
    });
  }

  start(): void {
    void this.profile.load();
    void this.tours.load();
  }

  openTour(id: Id): void {
    this.needs.navigator.push('LeaderLineDetail', { id });
  }
}
