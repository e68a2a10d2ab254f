import type { ScreenContext } from '../../core/screen/screenContext';
import { Pager, type PagerOptions } from '../../core/screen/Pager';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { markRead } from './markRead';
import type { MessageItem } from './messageItem';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

type Options<Row> = PagerOptions<Row> & {
  /** For messages that lead elsewhere than their record says. */
  follow?: (message: MessageItem) => void;
  /** The same row with that message read; without it the list begins anew after a message was read. */
  withRead?: (row: Row, message: MessageItem) => Row;
};

/** A list of messages, each of which leads somewhere and counts as read from then on. */
export class MessageListModel<Row> {
  readonly pager: Pager<Row>;

  constructor(
    private readonly needs: Needs,
    private readonly options: Options<Row>,
  ) {
    makeModel(this);
    this.pager = new Pager(needs, options);
  }

  start(): void {
    void this.pager.load();
  }

  open(message: MessageItem): void {
    const { follow = ({ extendData }) => this.needs.navigator.open(extendData) } = this.options;
    follow(message);
    void this.read(message);
  }

  private async read(message: MessageItem): Promise<void> {
    if (!(await markRead(this.needs, message))) return;
    const { withRead } = this.options;
    if (withRead) this.pager.change((row) => withRead(row, message));
    else void this.pager.refresh();
  }
}
