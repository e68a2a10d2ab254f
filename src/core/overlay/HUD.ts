import { makeModel } from '../util/makeModel';

export type ToastPosition = 'bottom' | 'center' | 'top';

/** What screens say with it. */
export type Toasts = Pick<HUD, 'show' | 'done' | 'showOnTop'>;

/** The one toast of the app. Each call shows one toast and replaces the one that is showing. */
export class HUD {
  text = '';
  duration = 0;
  position: ToastPosition = 'bottom';
  /** Tells of something done, with a check mark. */
  isDone = false;
  /** Counts the calls, so that the same text shows again. */
  serial = 0;

  constructor() {
    makeModel(this);
  }

  /** Server messages go in as they come: what is no text shows nothing. */
  show(text: unknown, seconds = 0.75, position: ToastPosition = 'bottom'): void {
    if (typeof text !== 'string' || text.trim() === '') return;
    this.text = text;
    // A long refusal takes longer to read.
    this.duration = Math.max(seconds * 1000, text.length * 150);
    this.position = position;
    this.isDone = false;
    this.serial++;
  }

  done(text: string): void {
    this.show(text);
    this.isDone = true;
  }

  /** Above a form, clear of the keyboard. */
  showOnTop(text: unknown): void {
    this.show(text, 1.5, 'top');
  }
}
