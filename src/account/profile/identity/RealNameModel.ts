import { LunvikShopBaseUrl } from '../../../core/api/hosts';
import { IdentifyConfirmUrl } from '../../../core/api/shopPaths';
import { isOk, messageOf } from '../../../core/request/reply';
import { onMemberChange } from '../../../core/screen/onMemberChange';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { makeModel } from '../../../core/util/makeModel';
import { asNumber } from '../../../core/util/read';

type Needs = Pick<ScreenContext, 'api' | 'appStore' | 'events' | 'HUD' | 'life' | 'navigator' | 'requireLogin' | 'storage'>;

/** Name and number go to the server as typed; it alone knows whether they belong together. */
export class RealNameModel {
  authStatus = false;
  isLoading = false;
  isShowAlert = false;
  userName = '';

  constructor(
    private readonly needs: Needs,
    public idNumber = '',
  ) {
    makeModel(this);
    onMemberChange(needs, this.forget);
  }

  setUserName(text: string): void {
    this.userName = text;
  }

  setIdNumber(text: string): void {
    this.idNumber = text;
  }

  closeAlert(): void {
    this.isShowAlert = false;
  }

  leave(): void {
    this.needs.navigator.pop();
  }

  private forget(): void {
    this.userName = '';
    this.idNumber = '';
    this.authStatus = false;
  }

  async submit(): Promise<void> {
    const { api, appStore, events, HUD, requireLogin, storage } = this.needs;
    if (!this.userName) return HUD.show('请输入姓名');
    if (!this.idNumber) return HUD.show('请输入证件号码');
    if (this.isLoading) return;
    this.isLoading = true;
    const body = { identifyNo: this.idNumber, trueName: this.userName };
    const outcome = await api.post(LunvikShopBaseUrl + IdentifyConfirmUrl, body, { as: 'member' });
    this.isLoading = false;
    if (isOk(outcome)) {
      this.authStatus = true;
      // The photos have done their work.
      storage.remove('identification').catch(() => undefined);
      events.emit('setLogin', { isLogin: appStore.isLogin, appStore });
    } else if (asNumber(outcome.reply?.code) === 100) this.isShowAlert = true;
    else HUD.show(messageOf(outcome));
    if (outcome.kind === 'expired') requireLogin({ toast: false });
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
