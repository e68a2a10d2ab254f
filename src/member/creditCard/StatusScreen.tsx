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
import { applied } from './applied';
import { WizardPage, wizardTitle } from './WizardPage';

export class StatusModel {
  readonly applied: ReturnType<typeof applied>;

  constructor(
    private readonly needs: LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>,
    /** The application was sent right now, and its pages still lie below. */
    readonly isFresh: boolean,
  ) {
    makeModel(this);
    this.applied = applied(needs);
  }

  async start(): Promise<void> {
    const { appStore, events, life } = this.needs;
    await this.applied.load();
    if (this.applied.value?.date && !life.ended) events.emit('setLogin', { isLogin: true, appStore });
  }

  /** Past all pages of the application, to the page that it was opened from. */
  close(): void {
    const { navigator } = this.needs;
    const ids = navigator.getCurrentRoutes().map(({ id }) => id);
    const first = this.isFresh ? ids.lastIndexOf('DUVAFirst') : -1;
    navigator.popN(first > 0 ? ids.length - first : 1);
  }
}

export const StatusScreen = defineScreen({
  params: { type: param.number() },
  model: (context, { type }) => new StatusModel(context, type === 1),
  view: ({ model: { applied, isFresh, close } }) => {
    // What was sent right now is under review, whatever becomes of its date.
    const status = applied.value ?? (isFresh ? { date: '', refusal: '' } : undefined);
    if (!status)
      return (
        <LoadFrame loader={applied} bar={<LargeHeader title={wizardTitle} onClose={close} />}>
          {() => null}
        </LoadFrame>
      );
    return (
      <WizardPage onClose={close}>
        <Notice
          picture={
            status.refusal
              ? (require('../../resource/imgs/member/applyWaiting.png') as number)
              : (require('../../resource/imgs/member/applySuccess.png') as number)
          }
          title={status.refusal || '您的信用卡正在审核中，请耐心等待'}
          text={status.refusal ? undefined : `申请时间${status.date}`}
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
