/*
 * Confirms that a gift was claimed and offers one way out, to the mall. The bar's button and the
 * system's back both end in `leave`, so the pages of the claim can't be reached again.
 */
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { defineScreen } from '../../core/screen/defineScreen';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { Notice } from '../../components/states/Notice';

class GiftClaimedModel {
  constructor(private readonly needs: Pick<ScreenContext, 'events' | 'life' | 'navigator'>) {
    makeModel(this);
  }

  start(): void {
    this.needs.life.onBack(() => {
      this.leave();
      return true;
    });
  }

  /** To the mall's home, whatever lay below. */
  leave(): void {
    // The stack is reset before the event goes out, so the main page is already in place when the
    // shop is asked for.
    const { events, navigator } = this.needs;
    navigator.resetTo('mainPage');
    events.emit('switchVeskShop');
  }
}

export const GiftClaimedScreen = defineScreen({
  model: (context) => new GiftClaimedModel(context),
  view: ({ model }) => (
    <Page bar={<NavBar title="领取成功" onBackPress={model.leave} />}>
      <Notice
        picture={require('../../resource/imgs/member/applySuccess.png') as number}
        title="领取成功"
        text="领取成功后，4月1日后开始发货"
      />
    </Page>
  ),
});
