import type { Part } from '../core/navigation/routeIds';
import { parts } from './parts';
import { tableOf } from './routes';

const quiet = 1500;

/** What tells of a lost line must be there before. A page keeps the pictures that it holds. */
const held: HTMLImageElement[] = [];

function holdPictures(): void {
  const pictures = [require('../resource/imgs/netError.png'), require('../resource/imgs/disconnect.png')];
  for (const { uri } of pictures as { uri: string }[]) held.push(Object.assign(new Image(), { src: uri }));
}

/**
 * In a browser: fetches the home while the splash screen is on show, and the other parts one by one, each
 * when nothing has come over the line for a while. One that is opened before its turn comes at once.
 */
export function fetchAhead(): void {
  const waiting = Object.keys(parts) as Part[];
  let timer: ReturnType<typeof setTimeout> | undefined;
  const line = new PerformanceObserver(() => wait());

  function wait(): void {
    clearTimeout(timer);
    timer = setTimeout(next, quiet);
  }
  async function next(): Promise<void> {
    if (held.length === 0) holdPictures();
    const part = waiting.shift();
    if (!part) return line.disconnect();
    await Promise.resolve(tableOf(part)).catch(() => undefined);
    wait();
  }

  const goOn = () => {
    line.observe({ type: 'resource' });
    wait();
  };
  // On a slow line nothing else may take its share.
  Promise.resolve(tableOf('home')).then(goOn, goOn);
}
