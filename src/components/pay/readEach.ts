/** Orders whose list tells too little, each read by itself. Undefined when one of them gives no answer. */
export async function readEach<Row, Order>(
  rows: readonly Row[],
  read: (row: Row) => Promise<Order | undefined>,
): Promise<Order[] | undefined> {
  const orders = await Promise.all(rows.map(read));
  return orders.every((order) => order !== undefined) ? orders : undefined;
}
