import type { PageShare } from '../../components/share/PageShare';
import { Pager, type PagerOptions } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import type { Json } from '../../core/util/read';

type Options<Row, Head> = Omit<PagerOptions<Row>, 'onReply'> & {
  title?: string;
  /** What the answers bring beside the rows, before one has come. */
  head: Head;
  readHead: (reply: Json, shown: Head) => Head;
  share?: (head: () => Head) => PageShare;
  /** The name under which visits are counted. */
  visit?: string;
};

/** A page of the mall that is a list, with a picture, notice, clock or card that comes along with the rows. */
export class MallList<Row, Head> {
  readonly title: string;
  readonly pager: Pager<Row>;
  readonly share?: PageShare;
  private answered: Head | undefined = undefined;

  constructor(
    context: ScreenContext,
    private readonly options: Options<Row, Head>,
  ) {
    makeModel(this);
    const { title = '', head: _head, readHead, share, visit, ...rows } = options;
    this.title = title;
    this.share = share?.(() => this.head);
    this.pager = new Pager(context, {
      ...rows,
      onReply: (reply) => {
        this.answered = readHead(reply, this.head);
      },
    });
    if (visit !== undefined) context.life.visit(visit);
  }

  get head(): Head {
    return this.answered ?? this.options.head;
  }

  load(): Promise<void> {
    return this.pager.load();
  }
}
