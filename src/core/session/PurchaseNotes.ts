import type { RecordStore } from '../storage/RecordStore';
import { md5 } from '../util/md5';
import { asNumber, asRecords, asText } from '../util/read';

/** `purchase` is empty for an order that was not made on this device, `orderSn` until an order is known to be made. */
export type PurchaseNote = {
  purchase: string;
  /** What else the order was made with, such as its address. */
  details: string;
  orderSn: string;
  /** When this device learned of the payment; 0 before. */
  paidAt: number;
  /** The server would not have it paid, for a reason that it alone knows. */
  isRefused: boolean;
};

const key = 'purchases';
const longest = 30;

/** How long a payment may take to reach the server, at the most. */
const settlingTime = 3_600_000;

/**
 * What is being bought on this device, from before the question for an order until it is paid or closed.
 * A restart leaves the notes, and so does another member: they name members and goods by digests only.
 */
export class PurchaseNotes {
  private writing: Promise<unknown> = Promise.resolve();
  private readonly turns = new Map<string, Promise<unknown>>();
  private readonly justLeft = new Set<string>();

  constructor(
    private readonly records: RecordStore,
    private readonly now: () => number,
  ) {}

  static nameOf(...facts: unknown[]): string {
    return md5(JSON.stringify(facts).replace(/[^ -~]/g, (sign) => `\\u${sign.charCodeAt(0)}`));
  }

  /** One after another: who taps again during a slow answer, even from another page, waits for it. */
  inTurn<T>(purchase: string, action: () => Promise<T>): Promise<T> {
    const turn = (this.turns.get(purchase) ?? Promise.resolve()).then(action);
    const ended = turn.catch(() => undefined);
    this.turns.set(purchase, ended);
    void ended.then(() => this.turns.get(purchase) === ended && this.turns.delete(purchase));
    return turn;
  }

  async find(purchase: string): Promise<PurchaseNote | undefined> {
    return (await this.read()).find((note) => note.purchase === purchase);
  }

  /** Orders that are known to be other purchases. */
  async ordersBut(purchase: string): Promise<ReadonlySet<string>> {
    const others = (await this.read()).filter((note) => note.purchase !== '' && note.purchase !== purchase);
    return new Set(others.map(({ orderSn }) => orderSn));
  }

  /** An earlier order counts as another purchase from here on: it is not the one that is made now, should the answer get lost. */
  begin(purchase: string, details: string): Promise<void> {
    const isSame = (note: PurchaseNote) => note.purchase === purchase;
    return this.change((notes) => [
      { purchase, details, orderSn: '', paidAt: 0, isRefused: false },
      ...notes
        .filter((note) => !isSame(note) || note.orderSn !== '')
        .map((note) => (isSame(note) ? { ...note, purchase: note.orderSn } : note)),
    ]);
  }

  made(purchase: string, details: string, orderSn: string): Promise<void> {
    return this.put({ purchase, details, orderSn, paidAt: 0, isRefused: false });
  }

  drop(purchase: string): Promise<void> {
    return this.change((notes) => notes.filter((note) => note.purchase !== purchase));
  }

  /** From here on the same goods may be bought anew. */
  paid(orderSn: string): Promise<void> {
    return this.markOrder(orderSn, { paidAt: this.now() });
  }

  refused(orderSn: string): Promise<void> {
    return this.markOrder(orderSn, { isRefused: true });
  }

  /** Whether the order was paid a while ago, as this device knows: the server may book that later. */
  async wasPaid(orderSn: string): Promise<boolean> {
    const note = (await this.read()).find((one) => one.orderSn === orderSn);
    return orderSn !== '' && note !== undefined && this.isFresh(note);
  }

  isFresh({ paidAt }: PurchaseNote): boolean {
    return paidAt > 0 && this.now() - paidAt < settlingTime;
  }

  /** The member was sent to a payment page in another window or app. */
  leftToPay(orderSn: string): void {
    this.justLeft.add(orderSn);
  }

  /** Whether the member may still be on that page. Told once: to the page that then waits for them. */
  isBeingPaid(orderSn: string): boolean {
    return this.justLeft.delete(orderSn);
  }

  private put(note: PurchaseNote): Promise<void> {
    return this.change((notes) => [note, ...notes.filter(({ purchase }) => purchase !== note.purchase)]);
  }

  private markOrder(orderSn: string, mark: Partial<PurchaseNote>): Promise<void> {
    if (!orderSn) return Promise.resolve();
    return this.change((notes) => {
      const known = notes.find((note) => note.orderSn === orderSn);
      const note = known ?? { purchase: '', details: '', orderSn, paidAt: 0, isRefused: false };
      return [{ ...note, ...mark }, ...notes.filter((one) => one !== known)];
    });
  }

  /** What cannot be written down is still known until the app ends. */
  private change(next: (notes: PurchaseNote[]) => PurchaseNote[]): Promise<void> {
    const change = this.writing.then(async () => {
      const notes = next(await this.read()).slice(0, longest);
      await this.records.save(key, notes).catch(() => undefined);
    });
    this.writing = change;
    return change;
  }

  private async read(): Promise<PurchaseNote[]> {
    return asRecords(await this.records.load(key)).map((note) => ({
      purchase: asText(note.purchase),
      details: asText(note.details),
      orderSn: asText(note.orderSn),
      paidAt: asNumber(note.paidAt),
      isRefused: note.isRefused === true,
    }));
  }
}
