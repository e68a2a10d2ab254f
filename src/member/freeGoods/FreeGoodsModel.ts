/*
 * Lets a member claim the month's free goods. `rule` loads the texts and whether a claim is open,
 * and `claim` uses that same loader to tell if the goods are taken. A press either starts the
 * claim or raises the flag for the dialog.
 */
import { ShopBaseUrl } from '../../core/api/hosts';
import { ClickFreeGoods, GetFreeInfoUrl } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { Claim } from '../shared/Claim';

/**
 * Only a `state` of 1 opens the claim.
 */
function readRule({ data }: Json) {
  const { rule, title, remind, time, state } = asRecord(data);
  return {
    title: asText(title),
    rules: asRecords(rule).map((one) => ({ title: asText(one.title), info: asText(one.info) })),
    remind: asText(remind),
    time: asText(time),
    canFree: asNumber(state) === 1,
  };
}

/** What members get for free each month. The server knows who may still have it. */
export class FreeGoodsModel {
  readonly rule: Loader<ReturnType<typeof readRule>>;
  readonly claim: Claim;
  /** Reads why there is nothing for them now. */
  isTurnedDown = false;

  constructor(needs: LoadNeeds) {
    makeModel(this);
    // A function, so that each request reads the id anew and not the one from when the screen
    // opened.
    const uid = () => ({ uid: needs.appStore.id });
    this.rule = new Loader(needs, {
      ask: (api) => api.post(ShopBaseUrl + GetFreeInfoUrl, uid(), { as: 'system' }),
      read: readRule,
      member: 'orVisitor',
      renews: true,
    });
    this.claim = new Claim(needs, {
      right: this.rule,
      // Compared with false on purpose: before the rule has loaded the value is undefined, which
      // must not count as taken.
      isTaken: () => this.rule.value?.canFree === false,
      send: (api) => api.post(ShopBaseUrl + ClickFreeGoods, uid()),
      onTaken: (reply) => (reply ? this.rule.load() : needs.HUD.done('领取成功')),
    });
  }

  load(): void {
    void this.rule.load();
  }

  onPressFree(): void {
    if (this.rule.value?.canFree) void this.claim.take();
    else this.isTurnedDown = true;
  }

  close(): void {
    this.isTurnedDown = false;
  }
}
