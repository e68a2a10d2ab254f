/*
 * Tells the applicant that the bank is reviewing the card application and since when.
 * `StatusModel` loads the status, announces a found application through an event and works out how
 * far to go back on closing. The view shows a loading frame as long as `date` is undefined, and
 * the notice after that.
 */
import { LargeHeader } from '../../components/bars/LargeHeader';
import { AppText } from '../../components/base/AppText';
import { LoadFrame } from '../../components/states/LoadFrame';
import { settings } from '../../core/env/settings';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { callPhone } from '../../platform/openUrl/openUrl';
import { Notice } from '../../components/states/Notice';
import type { Application } from './Application';
import { applied } from './applied';
import { WizardPage, wizardTitle } from './WizardPage';

export class StatusModel {
  readonly applied: ReturnType<typeof applied>;

  constructor(
    private readonly needs: LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>,
    private readonly type: number,
    private readonly man: Application | undefined,
  ) {
    makeModel(this);
    this.applied = applied(needs);
  }

  /** Undefined until the bank has told. What was sent right now is under review, whatever becomes of its date. */
  get date(): string | undefined {
    // A record passed in gives an empty date where the bank has told none, so the notice appears
    // at once. Without a record the result stays undefined.
    return this.applied.value?.date ?? (this.man && '');
  }

  async start(): Promise<void> {
    const { appStore, events, life } = this.needs;
    await this.applied.load();
    // The page may have been closed during the load, hence the look at `life` before the event
    // goes out.
    if (this.applied.value?.date && !life.ended) events.emit('setLogin', { isLogin: true, appStore });
  }

  /** Past all pages of the application, to the page that it was opened from. */
  close(): void {
    const { navigator } = this.needs;
    const ids = navigator.getCurrentRoutes().map(({ id }) => id);
    // `lastIndexOf` finds the latest run through the wizard if there are several.
    const first = this.type === 1 ? ids.lastIndexOf('DUVAFirst') : -1;
    // With seven routes and DUVAFirst at index 1, six are popped and the route at index 0 remains.
    // If it is missing or is itself the bottom route, one page is popped, so the stack is never
    // emptied this way.
    navigator.popN(first > 0 ? ids.length - first : 1);
  }
}

export const StatusScreen = defineScreen({
  params: { man: param.record<Application>(), type: param.number() },
  model: (context, { man, type }) => new StatusModel(context, type, man),
  view: ({ model: { applied, date, close } }) => {
    // Compares with undefined, because an empty date is a valid answer for an application sent
    // just now.
    if (date === undefined)
      return (
        <LoadFrame loader={applied} bar={<LargeHeader title={wizardTitle} onClose={close} />}>
          {() => null}
        </LoadFrame>
      );
    return (
      <WizardPage onClose={close}>
        <Notice
          picture={require('../../resource/imgs/member/applySuccess.png') as number}
          title="您的信用卡正在审核中，请耐心等待"
          text={`申请时间${date}`}
        >
          <AppText size="body" tone="soft">
            进度查询请到官网或拨打
            <AppText size="body" tone="accentText" accessibilityRole="link" onPress={() => void callPhone(settings.bankHotline)}>
              {settings.bankHotline}
            </AppText>
          </AppText>
        </Notice>
      </WizardPage>
    );
  },
});
