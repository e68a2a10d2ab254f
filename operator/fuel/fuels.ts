/** What a pump gives, as the servers name it: kinds of fuel, and the grades of each. */
export const kinds = [
  { id: 1, key: 'qiyou', name: '汽油' },
  { id: 2, key: 'chaiyou', name: '柴油' },
  { id: 3, key: 'xinnengyuan', name: '新能源' },
] as const;

export interface Grade {
  id: number;
  kind: number;
  name: string;
  /** Per litre, in yuan, at the pump. */
  price: number;
  guns: number[];
}

export const grades: readonly Grade[] = [
  { id: 11, kind: 1, name: '92#', price: 7.62, guns: [1, 2, 3, 4, 7, 8] },
  { id: 12, kind: 1, name: '95#', price: 8.11, guns: [3, 4, 7, 8] },
  { id: 13, kind: 1, name: '98#', price: 9.32, guns: [8] },
  { id: 21, kind: 2, name: '0#', price: 7.26, guns: [5, 6] },
  { id: 22, kind: 2, name: '-10#', price: 7.7, guns: [6] },
  { id: 31, kind: 3, name: 'M100', price: 3.45, guns: [9] },
];
