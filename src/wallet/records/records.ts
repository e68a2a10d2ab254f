/*
 * Supplies the models for the record screens: two paged histories built on `Records`, and one
 * plain loader. Each factory differs just in its request and in how rows are read from the reply.
 * In `Records` one request feeds two places, as every page brings rows for the pager and the
 * overall sum for `total`.
 */
import { BaseUrl } from '../../core/api/hosts';
import { ApplyRecordUrl, MemberBonusCash, MemberBonusCashList } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import { onMemberChange } from '../../core/screen/onMemberChange';
import { Pager, type PagerOptions } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { readIncomes } from '../shared/income';

/** Rows in pages, with the sum of all of them above. */
export class Records<Row> {
  /**
   * Empty until the first reply has come, and again after a change of member.
   */
  total = '';
  readonly rows: Pager<Row>;

  /**
   * The caller gives only the request and the row reader. The options spread first, so the shared
   * settings after them win, among them the page size of 20 handed to `pageEnd.short`.
   */
  constructor(needs: LoadNeeds, options: Pick<PagerOptions<Row>, 'ask' | 'rows'>) {
    makeModel(this);
    this.rows = new Pager(needs, {
      ...options,
      end: pageEnd.short(20),
      member: true,
      renews: true,
      // Each reply replaces the sum and does not add to it: two pages that both say 80 leave 80.
      onReply: ({ data }) => {
        this.total = asText(asRecord(data).total);
      },
    });
    // Without this the sum of the member before would stay in the header until a new reply came.
    onMemberChange(needs, () => {
      this.total = '';
    });
  }

  load(): void {
    void this.rows.load();
  }
}

export const incomeRecords = (needs: LoadNeeds) =>
  new Records(needs, {
    // Here the page number is part of the path, while the withdrawals below send it as a
    // parameter.
    ask: (api, page) => api.get(BaseUrl + MemberBonusCashList + page),
    rows: ({ data }) => readIncomes(data),
  });

export const withdrawalRecords = (needs: LoadNeeds) =>
  new Records(needs, {
    ask: (api, page) => api.get(BaseUrl + MemberBonusCash, { page }),
    // These rows sit in `data.list`, one level deeper than the `list` that `readCashRecords` takes
    // from the reply itself.
    rows: ({ data }) =>
      asRecords(asRecord(data).list).map((row) => ({
        time: asText(row.createTime),
        what: asText(row.descript),
        amount: asText(row.amount),
      })),
  });

/** Withdrawals as the share earnings tell them, all in one answer. */
export const cashRecords = (needs: LoadNeeds) =>
  new Loader(needs, { ask: (api) => api.post(BaseUrl + ApplyRecordUrl), read: readCashRecords, member: true, renews: true });

/**
 * Defined below its user, which works because `cashRecords` looks it up when it is called, and by
 * then the module has finished loading.
 */
const readCashRecords = ({ list }: Json) =>
  asRecords(list).map((row) => ({
    image: asText(row.image),
    name: asText(row.name),
    amount: asText(row.amount),
    date: asText(row.date),
  }));
