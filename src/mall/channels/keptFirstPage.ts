import { isOk, type Outcome } from '../../core/request/reply';
import type { Pager } from '../../core/screen/Pager';
import type { Pages } from '../../core/screen/pages';
import type { StorageUtil } from '../../core/storage/StorageUtil';
import { asNumber, asRecord } from '../../core/util/read';

const key = 'NineShopGoods';
const freshFor = 120_000;

/** The device keeps the first page of the nine-yuan shop: who comes back soon sees it until the new one is there. */
export function keptFirstPage(storage: StorageUtil, url: string, { ask, end }: Pages) {
  let kept: Outcome | undefined;

  async function read(): Promise<Outcome | undefined> {
    const { time, address, data } = asRecord(await storage.getJsonObject(key).catch(() => undefined));
    const age = Date.now() - asNumber(time, -Infinity);
    const answer: Outcome = { kind: 'reply', reply: asRecord(data) };
    return address === url && age >= 0 && age <= freshFor && isOk(answer) ? answer : undefined;
  }
  const pages: Pages = {
    end,
    ask: async (api, page) => {
      if (kept) return kept;
      const outcome = await ask(api, page);
      if (page === 1 && isOk(outcome)) {
        storage.saveJsonObject(key, { address: url, data: outcome.reply, time: Date.now() }).catch(() => undefined);
      }
      return outcome;
    },
  };
  async function open(list: Pick<Pager<unknown>, 'load' | 'refresh'>): Promise<void> {
    kept = await read();
    if (kept) {
      await list.load();
      kept = undefined;
      await list.refresh();
    } else {
      await list.load();
    }
  }
  return { pages, open };
}
