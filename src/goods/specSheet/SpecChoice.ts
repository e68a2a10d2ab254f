import { makeModel } from '../../core/util/makeModel';
import type { SpecButton, SpecRow } from '../shared/goodsRecord';
import { isAvailable, isComplete, press, selectionOf, selectionText, skuOf, type Selection } from './specSelection';

type Start = { rows: readonly SpecRow[]; skuId: string; number?: number; maximum: number };

/** The sku and the quantity that a spec sheet is set to. */
export class SpecChoice {
  readonly rows: readonly SpecRow[];
  skuId = '';
  number = 0;
  maximum = 0;
  selection: Selection = [];
  private readonly hostSkuId: string;

  constructor({ rows, skuId, number, maximum }: Start) {
    makeModel(this);
    this.rows = rows;
    this.skuId = skuId;
    this.hostSkuId = skuId;
    this.number = number || 1;
    this.maximum = maximum;
    this.selection = selectionOf(rows, skuId);
  }

  get isComplete(): boolean {
    return isComplete(this.selection);
  }

  get text(): string {
    return selectionText(this.selection);
  }

  isAvailable(row: number, button: SpecButton): boolean {
    return isAvailable(this.selection, row, button);
  }

  /** A cleared row leaves the last sku as it was. */
  press(row: number, button: SpecButton): void {
    this.selection = press(this.selection, row, button);
    if (this.selection[row]) this.skuId = skuOf(this.selection, this.hostSkuId);
  }

  setSku(skuId: string): void {
    this.skuId = skuId;
    this.selection = selectionOf(this.rows, skuId);
  }

  /** Never below 1; above the maximum only downwards, after the maximum has fallen. */
  changeNumber(wanted: number): void {
    if (wanted > this.number && wanted > this.maximum) return;
    this.number = Math.max(wanted, 1);
  }
}
