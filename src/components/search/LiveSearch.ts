import { isOk, refusalOf, type Outcome } from '../../core/request/reply';
import type { ScreenLife } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';

type Options<Row> = {
  ask: (text: string) => Promise<Outcome>;
  read: (reply: Json) => Row[];
  /** The old rows go at each letter, instead of when the next ones come. */
  clearsAtOnce?: boolean;
};

/** Searches while one types. Only the answer to what stands in the field is shown. */
export class LiveSearch<Row> {
  text = '';
  rows: Row[] = [];
  state: 'asking' | 'ready' | 'failed' = 'asking';
  /** Why the last text found nothing, in the server's words; empty when the network failed. */
  refusal = '';

  constructor(
    private readonly life: ScreenLife,
    private readonly options: Options<Row>,
  ) {
    makeModel(this);
  }

  async type(text: string): Promise<void> {
    const { ask, read, clearsAtOnce } = this.options;
    this.text = text;
    if (clearsAtOnce || !text) this.rows = [];
    this.state = 'asking';
    if (!text) return;
    const outcome = await ask(text);
    if (text !== this.text || this.life.ended) return;
    this.state = isOk(outcome) ? 'ready' : 'failed';
    this.refusal = refusalOf(outcome);
    this.rows = isOk(outcome) ? read(outcome.reply) : [];
  }

  retry(): void {
    void this.type(this.text);
  }

  clear(): void {
    void this.type('');
  }
}
