/**
 * The moment a server's "seconds left" runs out. Made where the answer is read, it stays right however
 * late, or how often, a clock is drawn from it.
 */
export class Deadline {
  private readonly at: number;

  constructor(
    secondsLeft: number,
    private readonly now: () => number = Date.now,
  ) {
    this.at = now() + (Number.isFinite(secondsLeft) ? Math.max(secondsLeft, 0) : 0) * 1000;
  }

  /** Whole seconds left, never below 0. */
  get left(): number {
    return Math.ceil(this.rest / 1000);
  }

  /** Milliseconds until `left` changes. */
  get untilNext(): number {
    return this.rest % 1000 || 1000;
  }

  private get rest(): number {
    return Math.max(this.at - this.now(), 0);
  }
}
