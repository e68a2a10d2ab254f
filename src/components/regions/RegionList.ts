/*
 * Fetches the places of one level through a paged store and derives both the list and its state
 * from that store. load sends the request and reports an empty answer or a refusal; close silences
 * those reports without stopping the request.
 */
import { BaseUrl } from '../../core/api/hosts';
import type { Services } from '../../core/services';
import { makeModel } from '../../core/util/makeModel';
import { asList, asText, type Json } from '../../core/util/read';
import { PagedListStore } from '../lists/PagedListStore';
import { asRegion, regionLevels, type LevelNumber, type Region } from './regionLevels';

type Needs = Pick<Services, 'api' | 'http' | 'appStore' | 'storage' | 'HUD'>;
type Options = { type: LevelNumber; id?: number; noData: () => void };

/** The entries below one parent. Another parent gets another list, so a late answer reaches nobody. */
export class RegionList {
  private closed = false;
  private readonly store: PagedListStore;

  constructor(
    private readonly needs: Needs,
    private readonly options: Options,
  ) {
    makeModel(this);
    this.store = new PagedListStore(needs);
  }

  get regions(): Region[] {
    // asRegion gives an empty record when id or name is missing, and the filter drops those.
    return asList(this.store.list).map(asRegion).filter(({ id }) => id);
  }

  get state(): 'loading' | 'ready' | 'failed' {
    // Loading is checked first: an empty province list would otherwise count as failed while its
    // answer is still awaited.
    if (this.store.isRefreshing || this.store.isFirstRefreshing) return 'loading';
    return this.store.isFailed || (this.options.type === 0 && this.regions.length === 0) ? 'failed' : 'ready';
  }

  async load(): Promise<void> {
    const { type, id, noData } = this.options;
    const { path, parent } = regionLevels[type];
    try {
      // For type 1 and id 130000 the request carries province_id 130000; provinces have no parent
      // and send none.
      await this.store.fetchData(BaseUrl + path, parent ? { [parent]: id } : {}, false, ['data']);
      // Every country has provinces: without them something is wrong, and nothing is chosen yet.
      if (!this.closed && type > 0 && this.regions.length === 0) noData();
    } catch (reply) {
      if (!this.closed) this.needs.HUD.show(asText((reply as Json | undefined)?.msg));
    }
  }

  close(): void {
    this.closed = true;
  }
}
