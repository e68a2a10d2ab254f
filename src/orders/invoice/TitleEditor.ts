/*
 * Edits one invoice title and stores it on request. Typing and changing the type only replace data
 * in memory; save checks it, posts it, then tells the opener and closes the screen. A new title
 * whose post got no answer is remembered in lost, and the next save looks for it in the stored
 * list before posting again.
 */
import { BaseUrl } from '../../core/api/hosts';
import { InvoiceListUrl } from '../../core/api/mainPaths';
import { InvoiceSaveUrl } from '../../core/api/otherPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords } from '../../core/util/read';
import { faultOf, noInvoice, readInvoice, type InvoiceInfo } from './invoiceInfo';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;

/** A new title, or one to change. Only "完成" tells the server. */
export class TitleEditor {
  data: InvoiceInfo = noInvoice;
  readonly saving = new Latch();
  /** A new title whose answer never came: it may be stored. */
  private lost: InvoiceInfo | undefined = undefined;

  constructor(
    private readonly needs: Needs,
    data: InvoiceInfo,
    private readonly onSaved?: () => unknown,
  ) {
    makeModel(this);
    this.data = data;
  }

  changeType(titleType: number): void {
    this.data = { ...this.data, titleType };
  }

  typeTitle(): void {
    this.type('title', '填写发票抬头', '请输入发票抬头', '发票抬头不能为空');
  }

  typeNumber(): void {
    this.type('number', '填写纳税人识别号', '请输入纳税人识别号', '纳税人识别号不能为空');
  }

  save(): Promise<void> {
    // The latch lets one save run at a time, so a double tap leads to a single post.
    return this.saving.run(async () => {
      const { api, HUD, life, navigator } = this.needs;
      const fault = faultOf(this.data, '请填写发票抬头');
      if (fault) return HUD.show(fault);
      // If the lookup fails, nothing is posted and lost is kept for the next attempt.
      if (this.lost && !(await this.findLost(this.lost))) return;
      const { id, titleType, title, number } = this.data;
      // An id of 0 marks a new title.
      const outcome = await api.post(BaseUrl + InvoiceSaveUrl, { id: id || 0, titleType, title, number }, { as: 'member' });
      if (outcome.kind === 'none' && !id) this.lost = this.data;
      HUD.show(messageOf(outcome));
      if (!isOk(outcome)) return;
      this.onSaved?.();
      // Pops only while this screen is in front; otherwise the pop would close a different one.
      if (life.inFront()) navigator.pop();
    });
  }

  /** One that was stored after all is then changed, instead of stored twice. */
  private async findLost({ titleType, title, number }: InvoiceInfo): Promise<boolean> {
    const { api, HUD } = this.needs;
    const outcome = await api.post(BaseUrl + InvoiceListUrl, { page: 1, pageSize: 10 }, { as: 'member' });
    if (!isOk(outcome)) {
      HUD.show(messageOf(outcome));
      return false;
    }
    // Compares with what was sent, not with data, which may have been edited since. If "陈安" was
    // lost and then renamed, the stored "陈安" is still found, and its id turns the next post into a
    // change of that record.
    const stored = asRecords(asRecord(outcome.reply.data).list)
      .map(readInvoice)
      .find((one) => one.titleType === titleType && one.title === title && one.number === number);
    if (stored) this.data = { ...this.data, id: stored.id };
    // Cleared without a match too: the title was not found, so the post goes out as new.
    this.lost = undefined;
    return true;
  }

  private type(field: 'title' | 'number', title: string, placeholder: string, missing: string): void {
    this.needs.navigator.push('InputTextPage', {
      title,
      defaultText: this.data[field],
      placeholder,
      onSave: (text) => {
        if (!text) return missing;
        this.data = { ...this.data, [field]: text };
        return undefined;
      },
    });
  }
}
