import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { IdentifyConfirmUrl } from '../../../core/api/shopPaths';
import { isOk, messageOf } from '../../../core/request/reply';
import { Latch } from '../../../core/screen/Latch';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asNumber } from '../../../core/util/read';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'navigator' | 'session' | 'storage'>;

/** Where the device keeps the photos of the identity card until it is confirmed. */
export const photosKey = 'identification';
const mismatchCode = 100;

/** Name and number go to the server as typed; it alone knows whether they belong together. */
export class RealNameModel {
  isVerified = false;
  /** Name and number do not belong together. */
  isMismatch = false;
  userName = '';
  readonly submitting = new Latch();

  constructor(
    private readonly needs: Needs,
    public idNumber = '',
  ) {
    makeModel(this);
  }

  setUserName(text: string): void {
    this.userName = text;
  }

  setIdNumber(text: string): void {
    this.idNumber = text;
  }

  closeAlert(): void {
    this.isMismatch = false;
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  async submit(): Promise<void> {
    const { HUD } = this.needs;
    if (!this.userName) HUD.show('请输入姓名');
    else if (!this.idNumber) HUD.show('请输入证件号码');
    else await this.submitting.run(this.request);
  }

  private async request(): Promise<void> {
    const { api, appStore, events, HUD, session, storage } = this.needs;
    const body = { identifyNo: this.idNumber, trueName: this.userName };
    const answer = api.post(LunvikShopBaseUrl + IdentifyConfirmUrl, body, { as: 'member' });
    const outcome = await session.unlessChanged(answer);
    if (!outcome) return;
    if (isOk(outcome)) {
      this.isVerified = true;
      // The photos have done their work.
      storage.remove(photosKey).catch(() => undefined);
      events.emit('setLogin', { isLogin: appStore.isLogin, appStore });
    } else if (asNumber(outcome.reply?.code) === mismatchCode) this.isMismatch = true;
    else HUD.show(messageOf(outcome));
  }
}

const stars = (count: number) => '*'.repeat(Math.max(count, 0));
const matches = (text: string, pattern: RegExp) => text.match(pattern)?.length ?? 0;

/** Who was verified, with the middle of name and number hidden. */
export function nameText(name: string, number: string): string {
  if (!name || !number) return '';
  const [first = ''] = name;
  const hidden = stars(matches(name, /[\u4e00-\u9fa5]/g) - 1);
  return `${first}${hidden}(${number.slice(0, 1)}${stars(matches(number, /\d/g) - 2)}${number.slice(-1)})`;
}
