import { NewBaseUrl } from '../../core/api/hosts';
import { LineLevelListUrl } from '../../core/api/tourPaths';
import type { ParamsOf } from '../../core/navigation/routeParams';
import { pathSegment } from '../../core/request/reply';
import type { Id } from '../../core/util/read';

/** Opens the list of tours from a city that a member level may join for free. */
export const levelTours = (name: string, level: Id, city: string): ParamsOf<'traveClassifyList'> => ({
  name,
  propsUrl: `${NewBaseUrl + LineLevelListUrl}?depart=${pathSegment(city)}&id=${pathSegment(level)}`,
});
