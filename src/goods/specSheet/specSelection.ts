import type { SpecButton, SpecRow } from '../shared/goodsRecord';

/** What is chosen in each spec row, undefined where nothing is. */
export type Selection = readonly (SpecButton | undefined)[];

/** The values that the sku has. */
export function selectionOf(rows: readonly SpecRow[], skuId: string): Selection {
  return rows.map(({ buttons }) => buttons.find(({ skuList }) => skuList.includes(skuId)));
}

export const firstSkuOf = (rows: readonly SpecRow[]): string => rows[0]?.buttons[0]?.skuList[0] ?? '';

export const isComplete = (selection: Selection): selection is SpecButton[] => selection.every(Boolean);

const inAll = (first: readonly string[], others: readonly SpecButton[]) =>
  first.filter((id) => others.every(({ skuList }) => skuList.includes(id)));

/** The one sku that has every chosen value; the fallback while there is none, or more than one. */
export function skuOf(selection: Selection, fallback: string): string {
  if (!isComplete(selection)) return fallback;
  const [first, ...others] = selection;
  const common = inAll(first?.skuList ?? [], others);
  return common.length === 1 ? common[0]! : fallback;
}

/** Whether some sku has this value together with what the other rows have chosen. */
export function isAvailable(selection: Selection, row: number, button: SpecButton): boolean {
  const others = selection.filter((chosen, index): chosen is SpecButton => index !== row && chosen !== undefined);
  return inAll(button.skuList, others).length > 0;
}

/** A tap chooses a value; a tap on the chosen one clears its row. */
export function press(selection: Selection, row: number, button: SpecButton): Selection {
  return selection.map((chosen, index) => {
    if (index !== row) return chosen;
    return chosen?.no === button.no ? undefined : button;
  });
}

export function selectionText(selection: Selection): string {
  return isComplete(selection) ? selection.map(({ text }) => text).join('，') : '';
}
