import { reaction } from 'mobx';

import type { AppEvents, EventName } from '../events/appEvents';
import type { Emitter } from '../events/Emitter';
import type { Outcome } from '../request/reply';
import { beginPage, endPage } from '../../platform/analytics/analytics';
import { backButton } from '../../platform/backButton/backButton';
import { onForeground } from '../../platform/foreground/foreground';
import { isConnected, onConnectionChange } from '../../platform/network/network';

/** The answer, or nothing when it is no longer of interest. */
export type Latest = <T = Outcome>(answer: Promise<T>) => Promise<T | undefined>;

/**
 * From a screen's opening to its closing. What a screen starts through it ends with the screen, and
 * what was timed acts only while the screen is in front.
 */
export class ScreenLife {
  private readonly endings = new Set<() => void>();
  ended = false;
  /** Each asks again for a part of the screen, if a bad line has kept it away. */
  readonly retries = new Set<() => unknown>();

  constructor(
    private readonly events: Emitter,
    readonly inFront: () => boolean,
    /** The login was left without one: to look again would only lead back to it. */
    private readonly isTurnedAway: () => boolean,
  ) {}

  /** Runs when the screen closes. Returns a way to run it earlier. */
  onEnd(dispose: () => void): () => void {
    if (this.ended) {
      dispose();
      return () => undefined;
    }
    const once = () => {
      if (this.endings.delete(once)) dispose();
    };
    this.endings.add(once);
    return once;
  }

  end(): void {
    this.ended = true;
    [...this.endings].forEach((dispose) => dispose());
  }

  /** Counts the screen as a visit of the page with this name. */
  visit(name: string): void {
    beginPage(name);
    this.onEnd(() => endPage(name));
  }

  /** Returns the cancellation. */
  later(milliseconds: number, action: () => void): () => void {
    const timer = setTimeout(() => {
      cancel();
      if (this.inFront()) action();
    }, milliseconds);
    const cancel = this.onEnd(() => clearTimeout(timer));
    return cancel;
  }

  /** Repeats while the screen is in front; rests while it is covered. */
  every(milliseconds: number, action: () => void): () => void {
    const timer = setInterval(() => {
      if (this.inFront()) action();
    }, milliseconds);
    return this.onEnd(() => clearInterval(timer));
  }

  /** True when the time has passed with the screen still in front. */
  pause(milliseconds: number): Promise<boolean> {
    return new Promise((resolve) => {
      const timer = setTimeout(() => cancel(), milliseconds);
      const cancel = this.onEnd(() => {
        clearTimeout(timer);
        resolve(!this.ended && this.inFront());
      });
    });
  }

  on<Name extends EventName>(name: Name, handler: (payload: AppEvents[Name]) => void): () => void {
    return this.onEnd(this.events.on(name, handler));
  }

  /** The phone's back key, while this screen is in front. Return true when the press is dealt with. */
  onBack(handler: () => boolean): () => void {
    return this.onEnd(backButton.listen(() => this.inFront() && handler()));
  }

  /** The app came back from the background while this screen was open, and has a line: a waking phone finds its own late. */
  onForeground(handler: () => void): void {
    let isWaiting = false;
    const handle = (connected: boolean) => {
      if (connected && isWaiting && !this.ended) {
        isWaiting = false;
        handler();
      }
    };
    this.onEnd(
      onForeground(() => {
        isWaiting = true;
        void isConnected().then(handle);
      }),
    );
    this.onEnd(onConnectionChange(handle));
  }

  /** The screen came to the front again after another one lay over it. */
  onReturn(handler: () => void): () => void {
    return this.onEnd(
      reaction(
        () => this.inFront(),
        (inFront) => inFront && !this.isTurnedAway() && handler(),
      ),
    );
  }

  /** The user looks at the screen again, after another one or after another app. */
  onLook(handler: () => void): void {
    this.onForeground(() => this.inFront() && !this.isTurnedAway() && handler());
    this.onReturn(handler);
  }

  /**
   * Makes a channel for questions of one kind, in which the latest wins: the answer to an older
   * question, or to one of a screen that has closed, comes back as undefined.
   */
  latest(): Latest {
    let latest = 0;
    return async (answer) => {
      const mine = ++latest;
      const result = await answer;
      return mine === latest && !this.ended ? result : undefined;
    };
  }
}
