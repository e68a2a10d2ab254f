import { useState } from 'react';

/** A page that ends each time it is opened is left as it is. */
const mostLives = 5;

/**
 * A phone short of memory ends the pages that lie in the background, and leaves them white. Such a page is opened anew:
 * `life` is the key of its view.
 */
export function useRevival() {
  const [life, setLife] = useState(1);
  const revive = () => setLife((former) => Math.min(former + 1, mostLives));
  return { life, ends: { onContentProcessDidTerminate: revive, onRenderProcessGone: revive } };
}
