import { isOk, refusalOf, type Outcome } from '../../core/request/reply';
import { retryCutOff } from '../../core/screen/retryCutOff';
import type { Latest, ScreenLife } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';

type Options<Row> = {
  ask: (text: string) => Promise<Outcome>;
  read: (reply: Json) => Row[];
  /** The old rows go at each letter, instead of when the next ones come. */
  clearsAtOnce?: boolean;
};

/** Half a word, or the letters that it is put together from, would find nothing. */
export const typingRests = 300;

/** Searches while one types. Only the answer to what stands in the field is shown. */
export class LiveSearch<Row> {
  text = '';
  rows: Row[] = [];
  state: 'asking' | 'ready' | 'failed' = 'asking';
  /** Why the last text found nothing, in the server's words; empty when the network failed. */
  refusal = '';
  private readonly latest: Latest;

  constructor(
    private readonly life: ScreenLife,
    private readonly options: Options<Row>,
  ) {
    makeModel(this);
    this.latest = life.latest();
    retryCutOff(life, this);
  }

  get isCutOff(): boolean {
    return this.state === 'failed' && this.refusal === '';
  }

  async type(text: string): Promise<void> {
    this.text = text;
    if (this.options.clearsAtOnce || !text) this.rows = [];
    this.state = 'asking';
    const rest = text ? this.life.pause(typingRests) : undefined;
    const isLast = (await this.latest(Promise.resolve(rest))) !== undefined;
    if (isLast) await this.load();
  }

  async load(): Promise<void> {
    const { ask, read } = this.options;
    this.state = 'asking';
    const outcome = await this.latest(ask(this.text));
    if (!outcome) return;
    this.state = isOk(outcome) ? 'ready' : 'failed';
    this.refusal = refusalOf(outcome);
    this.rows = isOk(outcome) ? read(outcome.reply) : [];
  }

  clear(): void {
    void this.type('');
  }
}
