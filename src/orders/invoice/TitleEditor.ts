import { BaseUrl } from '../../core/api/hosts';
import { InvoiceSaveUrl } from '../../core/api/otherPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { faultOf, noInvoice, type InvoiceInfo } from './invoiceInfo';

type Needs = Pick<ScreenContext, 'api' | 'HUD' | 'life' | 'navigator'>;

/** A new title, or one to change. Only "完成" tells the server. */
export class TitleEditor {
  data: InvoiceInfo = noInvoice;
  readonly saving = new Latch();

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
    return this.saving.run(async () => {
      const { api, HUD, life, navigator } = this.needs;
      const { id, titleType, title, number } = this.data;
      const fault = faultOf(this.data, '请填写发票抬头');
      if (fault) return HUD.show(fault);
      const outcome = await api.post(BaseUrl + InvoiceSaveUrl, { id: id || 0, titleType, title, number }, { as: 'member' });
      HUD.show(messageOf(outcome));
      if (!isOk(outcome)) return;
      this.onSaved?.();
      if (life.inFront()) navigator.pop();
    });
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
