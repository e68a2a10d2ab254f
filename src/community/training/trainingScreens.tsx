/*
 * Defines three training screens: the paged lessons of one class, a single article, and one long
 * picture. The two that fetch take their parameter from the route as text, ask through a Pager or
 * a Loader, and shape the reply with the readers in lesson before anything is drawn.
 */
import { LongPicturePage } from '../../components/pictures/LongPicturePage';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { TrainingDetailUrl, TrainingUniversity } from '../../core/api/mainRootPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import { asRecord } from '../../core/util/read';
import { Article } from '../shared/Article';
import { readArticle, readLessons } from './lesson';
import { LessonList } from './LessonList';

/** The articles of one class. */
export const TrainingListScreen = defineScreen({
  params: { classifyID: param.text(), name: param.text() },
  model: (context, { classifyID, name }) => {
    const lessons = new Pager(context, {
      // Only the last segment changes from one request to the next: page 2 of a class ends in
      // /10/2.
      ask: (api, page) => api.get(`${BaseUrlWithoutApp + TrainingUniversity + pathSegment(classifyID)}/10/${page}`),
      end: pageEnd.empty,
      rows: ({ data }) => readLessons(asRecord(data).list),
      keyOf: ({ aid }) => aid,
    });
    // void drops the promise, so start returns at once and does not wait for the first page.
    return { name, lessons, start: () => void lessons.load() };
  },
  view: ({ model }) => <LessonList title={model.name} lessons={model.lessons} />,
});

export const TrainingDetailScreen = defineScreen({
  params: { aid: param.text() },
  model: (context, { aid }) =>
    new Loader(context, {
      ask: (api) => api.get(BaseUrlWithoutApp + TrainingDetailUrl + pathSegment(aid)),
      read: readArticle,
    }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="详情">
      {(article) => <Article {...article} />}
    </LoadFrame>
  ),
});

/** Those who have gone furthest. */
export const BigShotScreen = defineScreen({
  // React Native turns a required image into a numeric asset id, which the cast tells TypeScript.
  // Nothing is fetched here, so the screen has no model.
  view: () => <LongPicturePage title="大咖风采" pictures={[require('../../resource/imgs/community/bigShot.png') as number]} />,
});
