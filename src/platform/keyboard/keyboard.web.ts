/** A browser says nothing of its keyboard; leaving an input stands for closing it. */
export function onKeyboardClosed(handler: () => void): () => void {
  const listen = ({ target }: FocusEvent) => {
    if (target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement) handler();
  };
  document.addEventListener('focusout', listen);
  return () => document.removeEventListener('focusout', listen);
}
