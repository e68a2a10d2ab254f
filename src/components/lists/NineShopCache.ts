import { isOk, type Outcome } from '../../core/request/reply';
import type { StorageUtil } from '../../core/storage/StorageUtil';
import { asNumber, asRecord } from '../../core/util/read';

const key = 'NineShopGoods';
const freshFor = 120_000;

/** The first page of the nine-yuan shop is asked for at most every two minutes. */
export class NineShopCache {
  constructor(private readonly storage: StorageUtil) {}

  static covers(url: string): boolean {
    return url.includes('mall/nineShop');
  }

  async through(ask: () => Promise<Outcome>): Promise<Outcome> {
    const saved = asRecord(await this.storage.getJsonObject(key).catch(() => undefined));
    const age = Date.now() - asNumber(saved.time, -Infinity);
    if (age >= 0 && age <= freshFor) return { kind: 'reply', reply: asRecord(saved.data) };
    const outcome = await ask();
    if (isOk(outcome, 'either')) {
      this.storage.saveJsonObject(key, { data: outcome.reply, time: Date.now() }).catch(() => undefined);
    }
    return outcome;
  }
}
