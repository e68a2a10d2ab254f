import { BaseUrl } from '../../core/api/hosts';
import { MyInvitationCodeUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asText, type Json } from '../../core/util/read';
import { copyText } from '../../platform/clipboard/clipboard';

type Needs = LoadNeeds & Pick<ScreenContext, 'alerts' | 'navigator'>;

const readQuota = ({ codeNumber, total, use }: Json) => ({
  code: asText(codeNumber),
  total: asText(total, '0'),
  use: asText(use, '0'),
});

/** The code that friends enter when they register. */
export class InvitationCodeModel {
  readonly quota: Loader<ReturnType<typeof readQuota>>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.quota = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + MyInvitationCodeUrl),
      read: readQuota,
      member: true,
      renews: true,
    });
  }

  async start(): Promise<void> {
    const { alerts, appStore, life, navigator } = this.needs;
    await this.quota.load();
    if (!appStore.isLogin || !this.quota.refusal || !life.inFront()) return;
    await alerts.tell('提示', '暂无邀请码');
    if (life.inFront()) navigator.pop();
  }

  async copy(): Promise<void> {
    if (await copyText(this.quota.value?.code ?? '')) this.needs.HUD.done('复制成功');
  }
}
