import type { Emitter } from '../../core/events/Emitter';

let disarm: (() => void) | undefined;

/**
 * WeChat's result does not say which share it belongs to. So only the share handed over last may wait
 * for one, wherever in the app it began. Returns the way to stop waiting.
 */
export function awaitShareResult(events: Emitter, handler: (shared: boolean) => void): () => void {
  disarm?.();
  const stop = events.on('SendMessageToWX.Resp', ({ errCode }) => {
    stop();
    handler(errCode === 0);
  });
  disarm = stop;
  return stop;
}
