/** Where a payment provider would report to. Metro replaces only literal `process.env.NAME`. */
const address = `${process.env.EXPO_PUBLIC_API_ROOT ?? ''}/control/pay`;

/** Reports an order as paid, as the provider would. False when it is refused; rejects without an answer. */
export async function reportPaid(orderNumber: string): Promise<boolean> {
  const reply = await fetch(address, { method: 'POST', body: new URLSearchParams({ number: orderNumber }) });
  const { code } = (await reply.json()) as { code?: unknown };
  return code === 200;
}
