import type { EventName } from '../../core/events/appEvents';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber } from '../../core/util/read';
import { cartTab, mineTab, tabEvents, tabs } from './tabs';

/** Which tab is selected, and which have been: a tab's screen is made when it is first selected, and stays. */
export class TabsModel {
  selectedTab = tabs[0]!.mainTab;
  opened: number[] = [];

  constructor(
    private readonly needs: Pick<ScreenContext, 'events' | 'life'>,
    { personalCenterNum }: { personalCenterNum: number },
  ) {
    makeModel(this);
    this.select(personalCenterNum === 1 ? mineTab : this.selectedTab);
    for (const [event, tab] of Object.entries(tabEvents)) {
      needs.life.on(event as EventName, () => this.select(tab));
    }
    needs.life.on('lookPrePage', (tab) => this.select(asNumber(tab, -1)));
  }

  /** Links may ask for a tab that is not there; the present one then stays. */
  select(mainTab: number): void {
    if (!tabs.some((tab) => tab.mainTab === mainTab)) return;
    const changed = mainTab !== this.selectedTab;
    this.selectedTab = mainTab;
    if (!this.opened.includes(mainTab)) this.opened = [...this.opened, mainTab];
    if (changed) this.needs.events.emit('tabChange', mainTab);
  }

  press(mainTab: number): void {
    this.select(mainTab);
    if (mainTab === cartTab) this.needs.events.emit('refreshShopCart');
  }
}
