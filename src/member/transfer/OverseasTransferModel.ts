/*
 * Loads the address to pay to and the notes on paying, keeps the payer's own address as it is
 * typed, and posts it. submit() turns an empty address away before any request and then sends
 * under the `saving` latch. Success leads on to the review page, while a refusal leaves the typed
 * text as it was for another try.
 */
import { BaseUrl } from '../../core/api/hosts';
import { buyPayPalGet, buyPayPalSave } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, asTexts } from '../../core/util/read';
import { copyText } from '../../platform/clipboard/clipboard';

type PayPalPaymentInfo = { email: string; notes: string[] };

/** The member pays outside the app and leaves the address that the money came from. */
export class OverseasTransferModel {
  textEmail = '';
  readonly info: Loader<PayPalPaymentInfo>;
  readonly saving = new Latch();

  constructor(private readonly needs: LoadNeeds & Pick<ScreenContext, 'navigator'>) {
    makeModel(this);
    this.info = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + buyPayPalGet),
      member: true,
      read: (reply) => {
        const { email, list } = asRecord(reply.data);
        return { email: asText(email), notes: asTexts(list) };
      },
    });
  }

  start(): void {
    void this.info.load();
  }

  type(text: string): void {
    this.textEmail = text;
  }

  async onCopyTap(): Promise<void> {
    // Before the record is loaded the text is empty; the words appear only if copyText answers
    // with true.
    if (await copyText(this.info.value?.email ?? '')) this.needs.HUD.show('复制成功', undefined, 'top');
  }

  async submit(): Promise<void> {
    const { api, HUD, life, navigator } = this.needs;
    if (!this.textEmail) return HUD.show('请填写付款地址', undefined, 'top');
    // While one run is going the latch starts no other, so two quick taps save the address once.
    await this.saving.run(async () => {
      const outcome = await api.post(BaseUrl + buyPayPalSave, { email: this.textEmail }, { as: 'member' });
      // Success moves on in any case, but a refusal is shown only while this page is in front, so
      // that its words do not turn up over another one.
      if (isOk(outcome)) navigator.push('buyCardPayPalReview');
      else if (life.inFront()) HUD.show(messageOf(outcome), undefined, 'top');
    });
  }
}
