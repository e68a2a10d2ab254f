import type { NativeJumpPayload, NativeJumpEvent } from './types';

let read = false;

/** Shared links carry their target in the query; in a browser the page's own address is that link. */
export function onNativeJump(handler: (event: NativeJumpEvent, jump: NativeJumpPayload) => void): () => void {
  const jump: NativeJumpPayload = Object.fromEntries(new URLSearchParams(window.location.search));
  if (read || !jump.type) return () => undefined;
  const timer = setTimeout(() => {
    read = true;
    handler('share', jump);
  });
  return () => clearTimeout(timer);
}
