/**
 * Reports the connection as the browser sees it: changes come from its online and offline events,
 * and both functions read the same `navigator.onLine`.
 */
export function onConnectionChange(handler: (connected: boolean) => void): () => void {
  const change = () => handler(navigator.onLine);
  window.addEventListener('online', change);
  window.addEventListener('offline', change);
  return () => {
    window.removeEventListener('online', change);
    window.removeEventListener('offline', change);
  };
}

export async function isConnected(): Promise<boolean> {
  return navigator.onLine;
}
