/*
 * Loads the member's cards and returns the chosen one to the page before through an event, not
 * through the navigator.
 */
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { QuiloGetBank } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, type Json } from '../../core/util/read';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** The member's cards. The one that is tapped goes to whoever listens, as the server sent it. */
export class SelectBankModel {
  readonly cards: Loader<Json[]>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    // The rows stay unparsed, so a listener gets the whole record and not only the fields that the
    // list draws.
    this.cards = new Loader(needs, {
      ask: (api) => api.get(LunvikShopBaseUrl + QuiloGetBank),
      read: ({ data }) => asRecords(data),
      member: true,
      renews: true,
    });
  }

  start(): void {
    void this.cards.load();
  }

  add(): void {
    this.needs.navigator.push('addBank');
  }

  /**
   * The event goes out before the page closes, so whoever wants the card has to be listening
   * already.
   */
  choose(record: Json): void {
    this.needs.events.emit('bankData', record);
    this.needs.navigator.pop();
  }
}
