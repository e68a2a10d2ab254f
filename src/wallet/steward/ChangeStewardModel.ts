import { BaseUrl } from '../../core/api/hosts';
import { ChangeStewardUrl } from '../../core/api/mainPaths';
import { GetRecodeInfo } from '../../core/api/mixedPaths';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText } from '../../core/util/read';

export type OnStewardChange = (reCode: string) => void;
type Steward = { name: string; avatar: string; reCode: string };

/** Finds a steward by their code, and makes them the member's own. */
export class ChangeStewardModel {
  recode = '';
  /** Waits for the member's yes. */
  found: Steward | undefined = undefined;
  readonly requesting = new Latch();

  constructor(
    private readonly needs: Pick<ScreenContext, 'api' | 'HUD' | 'requireLogin'>,
    private readonly done: OnStewardChange | undefined,
  ) {
    makeModel(this);
  }

  setRecode(text: string): void {
    this.recode = text;
  }

  cancel(): void {
    this.found = undefined;
  }

  async look(): Promise<void> {
    const { api, HUD } = this.needs;
    if (!this.recode) {
      HUD.show('请填写邀请人');
      return;
    }
    await this.requesting.run(async () => {
      const outcome = await api.get(`${BaseUrl}${GetRecodeInfo}/${pathSegment(this.recode)}`);
      if (!isOk(outcome)) return HUD.show(messageOf(outcome));
      const { nickName, headimgurl, codeNumber } = asRecord(outcome.reply.data);
      this.found = { name: asText(nickName), avatar: asText(headimgurl), reCode: asText(codeNumber) };
    });
  }

  async bind(): Promise<void> {
    const { api, HUD, requireLogin } = this.needs;
    const reCode = this.found?.reCode ?? '';
    this.found = undefined;
    if (!requireLogin()) return;
    await this.requesting.run(async () => {
      const outcome = await api.post(BaseUrl + ChangeStewardUrl, { reCode }, { as: 'member' });
      HUD.show(messageOf(outcome));
      if (isOk(outcome)) this.done?.(reCode);
    });
  }
}
