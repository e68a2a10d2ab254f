import { makeModel } from '../../core/util/makeModel';

/**
 * The filters of a list and their menus. What is marked in an open menu counts once it is confirmed;
 * a menu that closes otherwise forgets it.
 */
export class Filters<Choice extends object> {
  /** What the list is asked with. */
  chosen = {} as Choice;
  /** What the open menu shows. */
  marked = {} as Choice;
  /** The name of the open menu. */
  open: string | undefined = undefined;

  constructor(
    private readonly none: Choice,
    /** Asks the list anew. */
    private readonly onChange: () => void,
  ) {
    makeModel(this);
    this.chosen = none;
    this.marked = none;
  }

  toggle(menu: string): void {
    const next = menu === this.open ? undefined : menu;
    this.close();
    this.open = next;
  }

  close(): void {
    this.open = undefined;
    this.marked = this.chosen;
  }

  mark(part: Partial<Choice>): void {
    this.marked = { ...this.marked, ...part };
  }

  /** Unmarks what a menu is about. */
  reset(...fields: (keyof Choice)[]): void {
    const cleared = Object.fromEntries(fields.map((field) => [field, this.none[field]]));
    this.mark(cleared as Partial<Choice>);
  }

  confirm(): void {
    this.chosen = this.marked;
    this.open = undefined;
    this.onChange();
  }

  /** A choice that counts at once. */
  choose(part: Partial<Choice>): void {
    this.mark(part);
    this.confirm();
  }

  /** Nothing is wished any more. */
  clear(): void {
    this.choose(this.none);
  }

  /** From outside the menus, such as another city; the list is not asked. */
  set(part: Partial<Choice>): void {
    this.chosen = { ...this.chosen, ...part };
    this.mark(part);
  }
}

/** One of several choices on or off. Undefined when there would be more than `most`. */
export function toggled<Value>(chosen: readonly Value[], value: Value, most = Infinity): Value[] | undefined {
  if (chosen.includes(value)) return chosen.filter((known) => known !== value);
  return chosen.length < most ? [...chosen, value] : undefined;
}
