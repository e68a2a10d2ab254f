import type { ReactNode } from 'react';
import { View } from 'react-native';

type Props = {
  /** One a cell: as many cells of weight 3 fill a row. */
  weights: readonly number[];
  width: number;
  hSpace?: number;
  wSpace?: number;
  renderItem?: (width: number, index: number) => ReactNode;
};

/** The spare unit keeps rounding from pushing the last cell onto the next row. */
export function cellWidth(weight: number, width: number, wSpace: number): number {
  return (width - wSpace - 1 - wSpace * (weight - 1)) / weight;
}

/** Cells of given weights, in rows that wrap. */
export function WeightedGridView({ weights, width, hSpace = 3, wSpace = 3, renderItem }: Props) {
  return (
    <View style={{ width, flexDirection: 'row', flexWrap: 'wrap' }}>
      {weights.map((weight, index) => (
        <View key={index} style={{ marginRight: wSpace, marginBottom: hSpace }}>
          {renderItem?.(cellWidth(weight, width, wSpace), index)}
        </View>
      ))}
    </View>
  );
}
