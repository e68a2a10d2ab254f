/*
 * Keeps the state behind a campaign that pays cash for invited friends. One reply is read into
 * today's count, a pair of cash texts and an optional countdown, and the tab number picks which
 * text of the pair is on view. The invitation that friends receive is built beside it, and start
 * sets both loading.
 */
import { Deadline } from '../../components/time/Deadline';
import { BaseUrl } from '../../core/api/hosts';
import { FriendsHelpWithCashUrl, memberSharePoster } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { invitation } from '../shared/invitation';
import { transitionPage } from './miniProgramPages';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'loading'>;

function readHelp({ data }: Json) {
  const { numOfToDay, amountOfToday, amountOfAll, startTime, endTime } = asRecord(data);
  // The countdown's length is end minus start, both from the reply, so the device's clock plays no
  // part here. A start of 1000 and an end of 4600 give 3600, while an end equal to the start gives
  // no deadline.
  const [start, end] = [asNumber(startTime), asNumber(endTime)];
  return {
    invited: asNumber(numOfToDay),
    cash: [asText(amountOfToday), asText(amountOfAll)] as const,
    /** None once the time is over, or when it is not known. */
    deadline: start > 0 && end > start ? new Deadline(end - start) : undefined,
  };
}

/** Cash for friends who become members, counted by the day. */
export class FriendsHelpModel {
  /** Today's cash, or all of it. */
  tab = 0;
  readonly help: Loader<ReturnType<typeof readHelp>>;
  readonly invite: ReturnType<typeof invitation>;

  constructor(needs: Needs) {
    makeModel(this);
    this.help = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + FriendsHelpWithCashUrl),
      read: readHelp,
      member: true,
      renews: true,
    });
    this.invite = invitation(needs, { source: memberSharePoster, page: transitionPage });
  }

  start(): void {
    void this.help.load();
    this.invite.load();
  }

  choose(tab: number): void {
    this.tab = tab;
  }
}
