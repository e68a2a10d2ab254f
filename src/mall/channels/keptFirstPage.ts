import { isOk, type Outcome } from '../../core/request/reply';
import type { Pages } from '../../core/screen/pages';
import type { StorageUtil } from '../../core/storage/StorageUtil';
import { asNumber, asRecord } from '../../core/util/read';

const key = 'NineShopGoods';
const freshFor = 120_000;

/** The first page of the nine-yuan shop is asked for at most every two minutes: `...keptFirstPage(storage, pages.inBody(…))`. */
export function keptFirstPage(storage: StorageUtil, { ask, end }: Pages): Pages {
  async function saved(): Promise<Outcome | undefined> {
    const { time, data } = asRecord(await storage.getJsonObject(key).catch(() => undefined));
    const age = Date.now() - asNumber(time, -Infinity);
    return age >= 0 && age <= freshFor ? { kind: 'reply', reply: asRecord(data) } : undefined;
  }
  return {
    end,
    ask: async (api, page, held) => {
      if (page > 1) return ask(api, page, held);
      const kept = await saved();
      if (kept) return kept;
      const outcome = await ask(api, page, held);
      if (isOk(outcome)) storage.saveJsonObject(key, { data: outcome.reply, time: Date.now() }).catch(() => undefined);
      return outcome;
    },
  };
}
