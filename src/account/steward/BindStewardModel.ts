/*
 * Registers a new member's phone number together with an optional inviter code, then signs them
 * in. `bind` and `skip` differ just in the code they hand to `request`, and both run under the
 * same `binding` latch.
 */
import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { QuiloCodeRegister } from '../../core/api/mainRootPaths';
import { WX_LOGIN_KEY } from '../../core/env/editions';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { MapId } from '../login/mapId';
import { signIn } from '../login/signIn';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'navigator' | 'session'>;
/**
 * Comes unchanged from the phone step and goes back to the server with the code.
 */
type Phone = { mobile: string; areaCode: string; mapId: MapId };

/** The last step of a new member's WeChat login: the steward of their inviter, or the default one. */
export class BindStewardModel {
  recode = '';
  readonly binding = new Latch();

  constructor(
    private readonly needs: Needs,
    private readonly phone: Phone,
  ) {
    makeModel(this);
  }

  setRecode(text: string): void {
    this.recode = text;
  }

  async bind(): Promise<void> {
    // An empty field sends an empty `codeNumber`, exactly what `skip` sends, so tapping bind
    // without a code is no error.
    await this.binding.run(() => this.request(this.recode));
  }

  /** The server gives the default steward to whom names none. */
  async skip(): Promise<void> {
    await this.binding.run(() => this.request(''));
  }

  private async request(codeNumber: string): Promise<void> {
    const { api, HUD, navigator } = this.needs;
    const { mobile, areaCode, mapId } = this.phone;
    const answer = api.post(BaseUrlWithoutApp + QuiloCodeRegister, {
      mobile,
      areaCode,
      mapId,
      codeNumber,
      applicationId: WX_LOGIN_KEY,
    });
    // Returns to the shell after a completed sign-in; otherwise the member stays here and can try
    // again.
    if (await signIn(this.needs, answer, { kind: 'memberData', say: HUD.show })) navigator.backToShell();
  }
}
