import type { Api } from '../../core/request/api';
import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { newKey, overlap, readTalkRow, type TalkMessage } from './talkMessage';

export type TalkNeeds = LoadNeeds & Pick<ScreenContext, 'alerts' | 'events'>;

/** Where the next older messages begin: after how many, and after which. */
export type Place = { stored: number; oldest?: TalkMessage };

/** What makes one room differ from another. */
export type Room = {
  /** A page of messages, the newest first. A room without it begins empty. */
  log?: (api: Api, place: Place) => Promise<Outcome>;
  /** For a room without a log: the words that have arrived since it last asked. */
  news?: () => Promise<readonly string[] | undefined>;
  read?: (record: Json) => TalkMessage;
  post: (text: string) => Promise<Outcome>;
  onPage?: (data: Json) => void;
  /** Why nothing can be sent now. */
  refusal?: () => string | undefined;
  /** The mark beside the message says enough. */
  failsQuietly?: boolean;
  /** Written with a time of its own. */
  now?: () => string;
};

/** As many messages as every log gives at once. */
export const perPage = 5;
/** The other side needs a moment to answer. */
const answerTime = 1500;
/** A second tap within this time belongs to the first. */
const doubleTap = 500;
/** With more news than this many pages the log begins anew. */
const newsPages = 4;

/** A talk: what was said before, page by page, and what is written now, each message with its own fate. */
export class Conversation {
  draft = '';
  /** Written during this visit and not found in the log yet, the newest first. */
  written: TalkMessage[] = [];
  readonly log: Pager<TalkMessage>;
  /** Who is writing, as the server names them. */
  private me = { name: '', avatar: '' };
  private hasJustSent = false;
  private reading: Promise<boolean> = Promise.resolve(true);

  constructor(
    private readonly needs: TalkNeeds,
    private readonly room: Room,
  ) {
    makeModel(this);
    const { log = () => Promise.resolve<Outcome>({ kind: 'none' }) } = room;
    this.log = new Pager(needs, {
      ask: (api, page) => log(api, page === 1 ? { stored: 0 } : this.place),
      end: ({ reply }) => rowsOf(reply).length >= perPage,
      // Messages that came meanwhile push the last ones held onto the next page.
      rows: (reply, page) => {
        const rows = this.read(reply);
        return page > 1 ? rows.slice(overlap(this.log.rows, rows)) : this.recognise(rows);
      },
      keyOf: ({ key }) => key,
      isChain: true,
      member: true,
      // Two pages fill a screen; from there on older ones come by scrolling.
      onReply: (_reply, page) => void (page === 1 && this.log.loadMore()),
    });
    needs.life.onLook(() => void this.catchUp());
  }

  load(): void {
    void (this.room.log ? this.log.load() : this.catchUp());
  }

  /** The newest first. */
  get messages(): TalkMessage[] {
    return [...this.written, ...this.log.rows];
  }

  type(text: string): void {
    this.draft = text;
  }

  /** True when a message was written. */
  send(): boolean {
    const { HUD, life, requireLogin } = this.needs;
    const text = this.draft;
    if (text === '' && this.hasJustSent) return false;
    const refusal = text === '' ? '请输入要发送的内容' : this.room.refusal?.();
    if (refusal) {
      HUD.showOnTop(refusal);
      return false;
    }
    if (!requireLogin()) return false;
    const message: TalkMessage = { ...this.me, key: newKey(), mine: true, text, time: this.room.now?.() };
    this.written = [message, ...this.written];
    this.draft = '';
    this.hasJustSent = true;
    life.later(doubleTap, () => (this.hasJustSent = false));
    void this.deliver(message);
    return true;
  }

  async retry(message: TalkMessage): Promise<void> {
    const buttons = [{ text: '取消', style: 'cancel' as const }, { text: '确定' }];
    const answer = await this.needs.alerts.ask({ title: '', message: '消息发送失败是否重新发送', buttons });
    if (answer === 1) void this.deliver(message);
  }

  /** Reads what has come since, one reading after another. True when the server has told. */
  catchUp(): Promise<boolean> {
    this.reading = this.reading.then(this.readNews);
    return this.reading;
  }

  private async deliver({ key, text }: TalkMessage): Promise<void> {
    const find = () => this.written.find((one) => one.key === key);
    const message = find();
    if (!message || message.state === 'sending' || message.state === 'sent') return;
    this.mark(key, { state: 'sending' });
    if (message.isLost && !(await this.catchUp())) return this.mark(key, { state: 'failed' });
    // It may have arrived after all.
    if (find()?.state !== 'sending') return;
    const outcome = await this.room.post(text);
    if (isOk(outcome)) {
      this.mark(key, { state: 'sent', isLost: false });
      this.needs.life.later(answerTime, () => void this.catchUp());
    } else if (find()?.state === 'sending') {
      this.mark(key, { state: 'failed', isLost: outcome.kind === 'none' });
      if (!this.room.failsQuietly) this.needs.HUD.showOnTop(messageOf(outcome));
    }
  }

  private async readNews(): Promise<boolean> {
    const { api, appStore, life } = this.needs;
    const { log } = this.room;
    if (!log) return this.confirm();
    const member = appStore.id;
    let news: TalkMessage[] = [];
    for (let page = 0; page < newsPages && this.log.rows.length > 0; page++) {
      const outcome = await log(api, { stored: news.length, oldest: news[news.length - 1] });
      if (!isOk(outcome) || life.ended || appStore.id !== member) return false;
      news = [...news, ...this.read(outcome.reply)];
      const known = overlap(news, this.log.rows);
      if (known === 0) continue;
      this.log.add(this.recognise(news.slice(0, -known)));
      return true;
    }
    return this.log.refresh();
  }

  /** Marks what has arrived although no answer came. */
  private async confirm(): Promise<boolean> {
    const news = await this.room.news?.();
    this.written = this.written.map((one) =>
      (one.isLost || one.state === 'sending') && news?.includes(one.text) ? { ...one, state: 'sent', isLost: false } : one,
    );
    return news !== undefined;
  }

  private read(reply: Json): TalkMessage[] {
    const data = asRecord(reply.data);
    this.me = { name: asText(data.showName), avatar: asText(data.litPic) };
    this.room.onPage?.(data);
    return rowsOf(reply).map(this.room.read ?? readTalkRow);
  }

  /** What was written here stays the same message when the log brings it. */
  private recognise(rows: TalkMessage[]): TalkMessage[] {
    const oldestFirst = [...rows].reverse().map((row) => {
      const fits = (one: TalkMessage) => row.mine && one.text === row.text;
      const own =
        this.written.findLast((one) => one.state === 'sent' && fits(one)) ??
        this.written.findLast((one) => (one.state === 'sending' || one.isLost) && fits(one));
      if (!own) return row;
      this.written = this.written.filter((one) => one !== own);
      return { ...row, key: own.key, state: 'sent' as const };
    });
    return oldestFirst.reverse();
  }

  /** The server counts what it has stored, so failed messages do not count. */
  private get place(): Place {
    const { rows } = this.log;
    return { stored: rows.length + this.written.filter(({ state }) => state === 'sent').length, oldest: rows[rows.length - 1] };
  }

  private mark(key: string, change: Partial<TalkMessage>): void {
    this.written = this.written.map((one) => (one.key === key ? { ...one, ...change } : one));
  }
}

const rowsOf = ({ data }: Json) => asRecords(asRecord(data).list);
