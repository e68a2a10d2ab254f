/*
 * Feeds each list of taps through `tapRange`, beginning with an empty range, and compares only
 * what stands after the last tap.
 */
import { tapRange } from './tapRange';

it.each([
  ['a first day', ['2026-12-31'], { from: '2026-12-31' }],
  ['a later day', ['2026-12-31', '2027-01-02'], { from: '2026-12-31', to: '2027-01-02' }],
  ['an earlier day', ['2027-01-02', '2026-12-31'], { from: '2026-12-31' }],
  ['the same day', ['2027-01-02', '2027-01-02'], { from: '2027-01-02' }],
  ['a third day', ['2026-12-31', '2027-01-02', '2027-01-05'], { from: '2027-01-05' }],
])('%s', (_name, taps, expected) => expect(taps.reduce(tapRange, {})).toEqual(expected));
