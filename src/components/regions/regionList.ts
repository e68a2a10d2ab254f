import { BaseUrl } from '../../core/api/hosts';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecords } from '../../core/util/read';
import { asRegion, regionLevels, type LevelNumber, type Region } from './regionLevels';

type Options = { type: LevelNumber; id?: number; noData: () => void };

/** The entries below one parent. */
export function regionList(needs: LoadNeeds, { type, id, noData }: Options): Loader<Region[]> {
  const { path, parent } = regionLevels[type];
  return new Loader(needs, {
    ask: (api) => api.post(BaseUrl + path, { ...(parent && { [parent]: id }), page: 1, pageSize: 10 }),
    read: ({ data }) => {
      const regions = asRecords(data)
        .map(asRegion)
        .filter((region) => region.id);
      // Every country has provinces: without them something is wrong, and nothing is chosen yet.
      if (type > 0 && regions.length === 0) noData();
      return regions;
    },
  });
}
