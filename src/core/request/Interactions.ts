const longest = 1000;

/**
 * Work that may not be disturbed, such as a screen's transition. Requests wait for its end, but each
 * counts for a second at most: one whose end is never reported delays nothing after it.
 */
export class Interactions {
  private running = 0;
  private readonly waiting = new Set<() => void>();

  begin(): () => void {
    let ended = false;
    this.running++;
    const end = () => {
      if (ended) return;
      ended = true;
      clearTimeout(limit);
      if (--this.running > 0) return;
      this.waiting.forEach((resume) => resume());
      this.waiting.clear();
    };
    const limit = setTimeout(end, longest);
    return end;
  }

  idle(): Promise<void> {
    if (this.running === 0) return Promise.resolve();
    return new Promise((resolve) => this.waiting.add(resolve));
  }
}
