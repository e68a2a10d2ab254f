import type { Day } from '../../core/util/days';

export type Range = { from: Day; to: Day };

/** The first tap begins a range, a later day ends it; any other tap begins anew. */
export function tapRange({ from, to }: Partial<Range>, day: Day): Partial<Range> {
  return from && !to && day > from ? { from, to: day } : { from: day };
}
