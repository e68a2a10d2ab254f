/*
 * Loads the commission overview from two independent requests: the tabbed list with its figures,
 * and the sales sums for three periods. `start` sets both off without waiting for either, so the
 * list does not depend on the sums. The screen decides from the chosen tab whether the sums are
 * drawn.
 */
import { BaseUrl } from '../../core/api/hosts';
import { getSaleBonusSumUrl, memberBonusList } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, type Json } from '../../core/util/read';
import { CommissionTabs } from '../shared/CommissionTabs';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** Everything earned by a network, by where it comes from. */
export class OverviewModel {
  readonly tabs: CommissionTabs;
  readonly sales: Loader<ReturnType<typeof readSales>>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    // The position of a name is its tab number, counted from 0. `OverviewScreen` relies on 消费返佣
    // being number 3, so a change of order must be made there too.
    this.tabs = new CommissionTabs(needs, BaseUrl + memberBonusList, ['全部', '一度人脉', '二度人脉', '消费返佣']);
    this.sales = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + getSaleBonusSumUrl),
      read: readSales,
      member: 'quiet',
      renews: true,
    });
  }

  start(): void {
    this.tabs.load();
    void this.sales.load();
  }

  /**
   * The ids are route names from the wallet's route table. Nothing is pushed unless `requireLogin`
   * agrees.
   */
  open(id: 'MyBanlanceRule' | 'balance'): void {
    if (this.needs.requireLogin({ toast: false })) this.needs.navigator.push(id);
  }
}

/**
 * Yields label and value pairs in the order they are drawn: a `daySum7` of "12.5" becomes
 * ['7日内躺赚', '¥12.5']. `as const` keeps each pair a fixed tuple instead of a loose array of
 * strings.
 */
function readSales({ data }: Json) {
  const { daySum7, daySum30, monthSum12 } = asRecord(data);
  return [
    ['7日内躺赚', `¥${asText(daySum7)}`],
    ['30天内躺赚', `¥${asText(daySum30)}`],
    ['12月内躺赚', `¥${asText(monthSum12)}`],
  ] as const;
}
