import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { TrainingCourseNewUrl } from '../../core/api/mainRootPaths';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { readLessons, type Lesson } from './lesson';

const readEntry = ({ aid, type, url, iconUrl }: Json) => ({
  aid: asId(aid),
  type: asNumber(type),
  picture: asText(url) || asText(iconUrl),
});
type Entry = ReturnType<typeof readEntry>;

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** All training articles, below a banner and shortcuts that come with them. */
export class TrainingHomeModel {
  banner: Entry | undefined = undefined;
  shortcuts: Entry[] = [];
  readonly lessons: Pager<Lesson>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.lessons = new Pager(needs, {
      ask: (api, page) => api.get(`${BaseUrlWithoutApp + TrainingCourseNewUrl}10/${page}`),
      end: pageEnd.totalIfKnown(({ data }) => asRecord(asRecord(data).articleList).totalPage),
      rows: ({ data }) => readLessons(asRecord(asRecord(data).articleList).list),
      keyOf: ({ aid }) => aid,
      onReply: ({ data }) => {
        const { banners, subList } = asRecord(data);
        this.banner = readEntry(asRecord(banners));
        this.shortcuts = asRecords(subList).map(readEntry);
      },
    });
  }

  start(): void {
    void this.lessons.load();
  }

  read(aid: Id): void {
    this.needs.navigator.push('trainingDetail', { aid });
  }

  open({ type, aid }: Entry): void {
    const { navigator, requireLogin } = this.needs;
    if (type === 0) this.read(aid);
    if (type === 1) navigator.push('bigShot');
    if (type === 2 && requireLogin({ toast: false, scene: 'right' })) navigator.push('InstructionPage', { type: 0 });
  }
}
