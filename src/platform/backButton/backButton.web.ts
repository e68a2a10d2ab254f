const handlers: (() => boolean)[] = [];
const over = new WeakSet<() => boolean>();
const mostSpare = 40;
let spare = 0;
let started = false;
let address = '';

const placeOf = (state: { spare?: number } | null) => state?.spare ?? 0;

/**
 * The browser's back button is the phone's. Browsers pass over history entries made without a touch,
 * so each touch lays one more aside, and every press of the button uses one up.
 */
function start(): void {
  if (started) return;
  started = true;
  spare = placeOf(window.history.state);
  address = window.location.hash;
  window.addEventListener('pointerdown', () => {
    if (spare >= mostSpare) return;
    spare++;
    window.history.pushState({ spare }, '');
  });
  window.addEventListener('popstate', ({ state }) => {
    const before = spare;
    spare = placeOf(state);
    const isTyped = window.location.hash !== address;
    address = window.location.hash;
    // The forward button leads back over what was laid aside, and to no screen; a typed address opens its own.
    if (spare > before || isTyped) return;
    const handled = [...handlers].reverse().some((handler) => handler());
    if (!handled) window.history.go(-spare - 1);
  });
  window.addEventListener('keydown', ({ key, isComposing }) => {
    if (key !== 'Escape' || isComposing) return;
    [...handlers].reverse().some((handler) => over.has(handler) && handler());
  });
}

export const backButton = {
  listen(handler: () => boolean): () => void {
    start();
    handlers.push(handler);
    return () => {
      const index = handlers.indexOf(handler);
      if (index >= 0) handlers.splice(index, 1);
    };
  },
  listenOver(handler: () => boolean): () => void {
    over.add(handler);
    return backButton.listen(handler);
  },
};
