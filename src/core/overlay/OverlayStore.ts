import { makeModel } from '../util/makeModel';

import type { ReactNode } from 'react';

type Entry = { readonly key: number; readonly content: ReactNode; readonly inFront: () => boolean };

/**
 * Dialogs and sheets of the screens, drawn above everything but the toast. Native modals would hide
 * the toast, and the second one at a time is refused on some phones.
 */
export class OverlayStore {
  entries: readonly Entry[] = [];
  private serial = 0;

  constructor() {
    makeModel(this);
  }

  get isOpen(): boolean {
    return this.entries.some(({ inFront }) => inFront());
  }

  nextKey(): number {
    return ++this.serial;
  }

  show(entry: Entry): void {
    const known = this.entries.some(({ key }) => key === entry.key);
    this.entries = known ? this.entries.map((old) => (old.key === entry.key ? entry : old)) : [...this.entries, entry];
  }

  hide(key: number): void {
    this.entries = this.entries.filter((entry) => entry.key !== key);
  }
}
