const isInput = (target: unknown): target is HTMLElement =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** A browser says nothing of its keyboard; leaving an input stands for closing it. */
export function onKeyboardClosed(handler: () => void): () => void {
  const listen = ({ target }: FocusEvent) => {
    if (isInput(target)) handler();
  };
  document.addEventListener('focusout', listen);
  return () => document.removeEventListener('focusout', listen);
}

/** Browsers make room for their keyboard themselves. */
export const onKeyboardMoved = (): (() => void) => () => undefined;

export function closeKeyboard(): void {
  if (isInput(document.activeElement)) document.activeElement.blur();
}
