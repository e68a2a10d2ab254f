import type { Navigator } from '../../core/navigation/navigator';
import { lastIndexOf } from '../../core/navigation/stackRoutes';
import type { Place } from '../../core/screen/contexts';
import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Services } from '../../core/services';
import { backButton } from '../../platform/backButton/backButton';
import { onNativeJump } from '../../platform/nativeEvents/nativeEvents';
import { onPushMessage } from '../../platform/push/push';
import { BundleUpdate } from '../update/BundleUpdate';
import { LocationFinder } from '../startUp/LocationFinder';
import { nativeJumps } from '../startUp/nativeJumps';
import { VersionModel } from '../startUp/VersionModel';
import { exitRule } from './exitRule';
import { TabsModel } from './TabsModel';
import { membershipTab } from './tabs';

const untilHomeIsDrawn = 100;

/** The tab shell: five tabs, and the services that run from the app's start to its end. */
export class MainPageModel {
  readonly tabs: TabsModel;
  readonly version: VersionModel;
  readonly update: BundleUpdate;
  /** For what concerns the whole app, whichever screen is in front. */
  readonly everywhere: Place;
  private readonly location: LocationFinder;

  constructor(
    private readonly context: ScreenContext,
    params: { personalCenterNum: number },
    private readonly services: Pick<Services, 'stack' | 'HUD'>,
  ) {
    const { appStore, events, life, session } = context;
    const { stack } = services;
    const newestShell = () => stack.routes[lastIndexOf(stack.routes, 'mainPage')]?.key;
    const own = newestShell();
    const isNewestShell = () => newestShell() === own;

    // Push messages are taken off the phone's hands, and change nothing in the app.
    life.onEnd(onPushMessage(() => undefined));
    this.update = new BundleUpdate(context);
    this.tabs = new TabsModel(context, params);
    this.version = new VersionModel(context.api);
    this.location = new LocationFinder(context);

    this.everywhere = { navigator: stack.navigatorFor(isNewestShell) };
    const follow = nativeJumps({
      ...context,
      ...this.everywhere,
      showMembership: () => this.tabs.select(membershipTab),
    });
    for (const event of ['share', 'sendValue'] as const) {
      life.on(event, (payload) => isNewestShell() && follow(payload));
    }
    const countUnread = () => void (appStore.isLogin && appStore.getUnreadMessage());
    onMemberChange(context, countUnread);
    life.on('setReaded', countUnread);
    // The tabs' own pages count again then too, and must not say another number.
    life.on('tabChange', countUnread);
    life.onLook(countUnread);
    countUnread();
    void session.restore();
    life.onEnd(backButton.listen(exitRule(services)));
    life.onForeground(() => isNewestShell() && void this.location.find());
    life.onEnd(() => {
      if (lastIndexOf(stack.routes, 'mainPage') < 0) events.removeAll();
    });
  }

  start(): void {
    const { events, life } = this.context;
    life.onEnd(onNativeJump((event, payload) => events.emit(event, payload)));
    const timer = setTimeout(() => this.lookAround(), untilHomeIsDrawn);
    life.onEnd(() => clearTimeout(timer));
  }

  private lookAround(): void {
    this.update.start();
    void this.location.find();
    void this.version.check();
  }

  /** A tab's screen moves and listens only while its tab is the one on show. */
  navigatorFor(mainTab: number): Navigator {
    const { navigator } = this.context;
    return this.services.stack.navigatorFor(() => navigator.isTop() && this.tabs.selectedTab === mainTab);
  }
}
