/** How the next calls of a path go wrong. */
export type Fault =
  | { refuse: { code: number; msg: string } }
  /** The login counts as expired. */
  | { expire: true }
  /** An HTTP status without a useful body. */
  | { status: number }
  /** Status 200 and a body that is not JSON. */
  | { notJson: true }
  /** No answer, ever. */
  | { silent: true }
  /** The request never arrives. */
  | { offline: true }
  /** The request is carried out, but the connection breaks before the answer. */
  | { lost: true }
  /** The request is carried out at once, the answer comes later. */
  | { delay: number }
  | { until: Promise<void> };

interface Switch {
  fragment: string;
  fault: Fault;
  left: number;
}

export class Switches {
  private list: Switch[] = [];

  /** Holds for every path that contains the fragment, until cleared or used up. */
  set(fragment: string, fault: Fault, { times = Infinity }: { times?: number } = {}): void {
    this.list.unshift({ fragment, fault, left: times });
  }

  /** Keeps back the answer to the next call until the returned function is called. */
  hold(fragment: string): () => void {
    let release = () => {};
    const until = new Promise<void>((resolve) => (release = resolve));
    this.set(fragment, { until }, { times: 1 });
    return release;
  }

  clear(fragment?: string): void {
    this.list = fragment === undefined ? [] : this.list.filter((entry) => entry.fragment !== fragment);
  }

  /** The latest switch that fits, counted as used. */
  take(path: string): Fault | undefined {
    const found = this.list.find((entry) => entry.left > 0 && path.includes(entry.fragment));
    if (!found) return undefined;
    found.left -= 1;
    return found.fault;
  }
}
