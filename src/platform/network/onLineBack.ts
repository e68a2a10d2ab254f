import { onForeground } from '../foreground/foreground';
import { isConnected, onConnectionChange } from './network';

/**
 * When to ask again for what a bad line has kept away: the line is back, or the user is, who may have been at the login
 * page of a public network.
 */
export function onLineBack(retry: () => void): () => void {
  const stops = [
    onConnectionChange((connected) => connected && retry()),
    onForeground(() => void isConnected().then((connected) => connected && retry())),
  ];
  return () => stops.forEach((stop) => stop());
}
