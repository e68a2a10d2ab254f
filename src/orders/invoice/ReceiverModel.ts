/*
 * Holds the invoice draft of a booking while its screen is open and hands the outcome to the
 * opener through done. The draft is built in layers: the member's usual details or else the
 * opener's, with the choices made here on top. Call start after construction, since it seeds the
 * loader and decides whether to ask the server.
 */
import { BaseUrl } from '../../core/api/hosts';
import { InvoiceBaseInfoUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText, type Json } from '../../core/util/read';
import { faultOf, hasEmail, readInvoice, type InvoiceInfo } from './invoiceInfo';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
export type TakeInvoice = (isUse: boolean, invoice: Json) => unknown;
type Params = { isUseInvoice: boolean; selectedInvoiceData: unknown; done?: TakeInvoice };

type Draft = { invoice: InvoiceInfo; email: string; content: string };

const readDraft = (value: unknown): Draft => {
  const { email, content } = asRecord(value);
  return { invoice: readInvoice(value), email: asText(email), content: asText(content) };
};

/** What the invoice of a booking needs. Its opener gets it all at once, in the end. */
export class ReceiverModel {
  switchOn = false;
  /** The one that the opener had. */
  private readonly known: Draft;
  /** The member's usual one. */
  private readonly usual: Loader<Draft>;
  /** What was chosen here instead. */
  private chosen: Partial<Draft> = {};

  constructor(
    private readonly needs: Needs,
    private readonly params: Params,
  ) {
    makeModel(this);
    this.switchOn = params.isUseInvoice;
    this.known = readDraft(params.selectedInvoiceData);
    this.usual = new Loader(needs, {
      ask: (api) => api.post(BaseUrl + InvoiceBaseInfoUrl),
      read: ({ data }) => readDraft(data),
      member: true,
    });
  }

  /**
   * The opener's draft goes in first, so there is something to show at once. Only empty content
   * leads to a request: a draft with the content "住宿费" is kept as it is.
   */
  start(): void {
    this.usual.set(this.known);
    if (!this.known.content) void this.usual.load();
  }

  /**
   * The merge is shallow. After choosing only an email, a usual draft that arrives later still
   * supplies the invoice and the content.
   */
  get draft(): Draft {
    return { ...(this.usual.value ?? this.known), ...this.chosen };
  }

  turn(isOn: boolean): void {
    this.switchOn = isOn;
  }

  /**
   * Puts the whole current invoice among the choices, not just its type, so a later answer no
   * longer changes the title or number.
   */
  changeType(titleType: number): void {
    this.choose({ invoice: { ...this.draft.invoice, titleType } });
  }

  pickTitle(): void {
    this.needs.navigator.push('InvoiceListPage', {
      didSelectedInvoice: (row) => this.choose({ invoice: readInvoice(row) }),
    });
  }

  typeEmail(): void {
    this.needs.navigator.push('InputTextPage', {
      title: '填写邮箱',
      defaultText: this.draft.email,
      placeholder: '请输入接收发票的邮箱地址',
      // A returned text is the reason for a refusal and leaves the draft alone; undefined means
      // the address was taken.
      onSave: (email) => {
        if (!hasEmail(email)) return '请输入正确的邮箱地址';
        this.choose({ email });
        return undefined;
      },
    });
  }

  /**
   * The title is checked before the switch is looked at, and a fault keeps the screen open. With
   * the switch off, done gets false and an empty record.
   */
  finish(): void {
    const { HUD, navigator } = this.needs;
    const { invoice, email, content } = this.draft;
    const fault = faultOf(invoice, '请选择发票抬头');
    if (fault) return HUD.show(fault);
    if (this.switchOn) this.params.done?.(true, { ...invoice, email, content });
    else this.params.done?.(false, {});
    navigator.pop();
  }

  private choose(part: Partial<Draft>): void {
    this.chosen = { ...this.chosen, ...part };
  }
}
