import { asNumber, asRecord, asText, type Json } from '../../core/util/read';

export const company = 1;
export const person = 2;

/** The title of an invoice, with whatever else the server keeps in its record. */
export type InvoiceInfo = Json & { titleType: number; title: string; number: string };

export const noInvoice: InvoiceInfo = { titleType: company, title: '', number: '' };

/** A copy, so that the opener's own stays as it is. The list names the type in its own way. */
export function readInvoice(value: unknown): InvoiceInfo {
  const record = asRecord(value);
  return {
    ...record,
    titleType: asNumber(record.titleType ?? record.invoiceType, company),
    title: asText(record.title),
    number: asText(record.number),
  };
}

/** An address somewhere in the text is enough. */
export const hasEmail = (text: string) => /[\w!#$%&'*+/=?^{|}~`-]@(?:\w(?:[\w-]*\w)?\.)+\w/.test(text);

/** What is missing before the title can be used. */
export const faultOf = ({ titleType, title, number }: InvoiceInfo, noTitle: string): string =>
  !title ? noTitle : titleType === company && !number ? '请填写纳税人识别号' : '';
