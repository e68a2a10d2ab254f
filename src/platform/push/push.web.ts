/** A browser page gets no push messages. */
export function onPushMessage(_handler: (message: unknown) => void): () => void {
  return () => undefined;
}
