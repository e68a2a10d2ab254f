import type { Api } from '../../core/request/api';
import { isOk, messageOf, type Outcome } from '../../core/request/reply';
import { onMemberChange } from '../../core/screen/onMemberChange';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { newKey, readTalkRow, type TalkMessage } from './talkMessage';

export type TalkNeeds = LoadNeeds & Pick<ScreenContext, 'alerts' | 'events'>;

/** Where the next older messages begin: after how many, and after which. */
export type Place = { stored: number; oldest?: TalkMessage };

/** What makes one room differ from another. */
export type Room = {
  /** Five messages, the newest first. A room without it begins empty. */
  log?: (api: Api, place: Place) => Promise<Outcome>;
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

const perPage = 5;

/** A talk: what was said before, page by page, and what is written now, each message with its own fate. */
export class Conversation {
  draft = '';
  /** Written during this visit, the newest first. It stays whatever becomes of it. */
  written: TalkMessage[] = [];
  readonly log: Pager<TalkMessage>;
  /** Who is writing, as the server names them. */
  private me = { name: '', avatar: '' };

  constructor(
    private readonly needs: TalkNeeds,
    private readonly room: Room,
  ) {
    makeModel(this);
    const { log = () => Promise.resolve<Outcome>({ kind: 'none' }), read = readTalkRow } = room;
    this.log = new Pager(needs, {
      ask: (api, _page, held) => log(api, held === 0 ? { stored: 0 } : this.place),
      end: pageEnd.short(perPage),
      rows: ({ data }) => asRecords(asRecord(data).list).map(read),
      keyOf: ({ key }) => key,
      member: true,
      onReply: ({ data }) => this.arrive(asRecord(data)),
    });
    onMemberChange(needs, () => {
      this.written = [];
      this.draft = '';
    });
  }

  /** Two pages fill a screen; from there on older ones come by scrolling. */
  async load(): Promise<void> {
    if (!this.room.log) return;
    await this.log.load();
    await this.log.loadMore();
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
    const { HUD } = this.needs;
    const text = this.draft;
    const refusal = text === '' ? '请输入要发送的内容' : this.room.refusal?.();
    if (refusal) {
      HUD.showOnTop(refusal);
      return false;
    }
    const message: TalkMessage = { ...this.me, key: newKey(), id: '', mine: true, text, time: this.room.now?.() };
    this.written = [message, ...this.written];
    this.draft = '';
    void this.deliver(message);
    return true;
  }

  async retry(message: TalkMessage): Promise<void> {
    const buttons = [{ text: '取消', style: 'cancel' as const }, { text: '确定' }];
    const answer = await this.needs.alerts.ask({ title: '', message: '消息发送失败是否重新发送', buttons });
    if (answer === 1) void this.deliver(message);
  }

  private async deliver({ key, text }: TalkMessage): Promise<void> {
    const message = this.written.find((one) => one.key === key);
    if (!message || message.state === 'sending' || message.state === 'sent') return;
    this.mark(key, { state: 'sending' });
    const known = message.isLost ? await this.hasArrived(message) : false;
    if (known === undefined) return this.mark(key, { state: 'failed' });
    const outcome = known ? undefined : await this.room.post(text);
    if (!outcome || isOk(outcome)) return this.mark(key, { state: 'sent', isLost: false });
    this.mark(key, { state: 'failed', isLost: outcome.kind === 'none' });
    if (!this.room.failsQuietly) this.needs.HUD.showOnTop(messageOf(outcome));
  }

  /** Looks for a message whose answer was lost among the newest of the log. Undefined: it could not be read. */
  private async hasArrived({ text }: TalkMessage): Promise<boolean | undefined> {
    const { log, read = readTalkRow } = this.room;
    if (!log) return false;
    const outcome = await log(this.needs.api, { stored: 0 });
    if (!isOk(outcome)) return undefined;
    const known = new Set(this.log.rows.map(({ id }) => id));
    const isSame = (one: TalkMessage) => one.mine && one.text === text;
    const rows = asRecords(asRecord(outcome.reply.data).list).map(read);
    const there = rows.filter((one) => one.id && !known.has(one.id) && isSame(one)).length;
    return there > this.written.filter((one) => one.state === 'sent' && isSame(one)).length;
  }

  /** The server counts what it has stored, so failed messages do not count. */
  private get place(): Place {
    const { rows } = this.log;
    return { stored: rows.length + this.written.filter(({ state }) => state === 'sent').length, oldest: rows[rows.length - 1] };
  }

  private mark(key: string, change: Partial<TalkMessage>): void {
    this.written = this.written.map((one) => (one.key === key ? { ...one, ...change } : one));
  }

  private arrive(data: Json): void {
    this.me = { name: asText(data.showName), avatar: asText(data.litPic) };
    this.room.onPage?.(data);
  }
}
