const longestWait = 1000;

/**
 * Work that may not be disturbed: a running screen transition, a finger on the glass. Requests wait
 * for its end, but never longer than a second, so one endless animation blocks nothing.
 */
export class Interactions {
  private running = 0;
  private readonly waiting = new Set<() => void>();

  begin(): () => void {
    let ended = false;
    this.running++;
    return () => {
      if (ended) return;
      ended = true;
      if (--this.running === 0) [...this.waiting].forEach((resume) => resume());
    };
  }

  idle(): Promise<void> {
    if (this.running === 0) return Promise.resolve();
    return new Promise((resolve) => {
      const resume = () => {
        clearTimeout(limit);
        this.waiting.delete(resume);
        resolve();
      };
      const limit = setTimeout(resume, longestWait);
      this.waiting.add(resume);
    });
  }
}
