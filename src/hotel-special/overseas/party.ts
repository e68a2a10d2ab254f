/*
 * Keeps the rules for who comes along: which ages can be chosen, and how loose values become
 * exactly three slots. The ages picked leave as a plain list through `agesOf`.
 */
import { asNumber, asRecord, asRecords, asText } from '../../core/util/read';

/** Place for a child; "0" is nobody. */
export type ChildSlot = { label: string; value: string };

/** Who comes: in each room the same. */
export type Party = { adults: number; childCount: number; childAges: string; roomNum: number };

const nobody: ChildSlot = { label: '不携带', value: '0' };

/** Nobody, or an age up to 17. */
export const ageList: readonly ChildSlot[] = [
  nobody,
  ...Array.from({ length: 17 }, (_, index) => ({ label: String(index + 1), value: String(index + 1) })),
];

export const noChildren: readonly ChildSlot[] = [nobody, nobody, nobody];
export const couple: Party = { adults: 2, childCount: 0, childAges: '', roomNum: 1 };

/** Always three. */
export function readSlots(value: unknown): readonly ChildSlot[] {
  const given = asRecords(value);
  return noChildren.map((_, index) => {
    const age = asText(asRecord(given[index]).value);
    // Matching by value hands back the known slot with its own label, whatever label was given.
    return ageList.find((known) => known.value === age) ?? nobody;
  });
}

/**
 * Rounds down before the floor of 1 applies: 2.7 gives 2, and 0 gives 1.
 */
export const atLeastOne = (fallback: number) => (value: unknown) => Math.max(1, Math.floor(asNumber(value, fallback)));

/**
 * Slots "5", "0", "8" give "5" and "8"; the place of each child is lost.
 */
export const agesOf = (slots: readonly ChildSlot[]): string[] =>
  slots.map(({ value }) => value).filter((age) => age !== nobody.value);
