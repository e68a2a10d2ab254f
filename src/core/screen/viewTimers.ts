/* Timers of a view that moves by itself. The returned cancellation is what its effect returns; a screen's
   model has `life.later` and `life.every`. */

export function after(milliseconds: number, action: () => void): () => void {
  const timer = setTimeout(action, milliseconds);
  return () => clearTimeout(timer);
}

export function every(milliseconds: number, action: () => void): () => void {
  const timer = setInterval(action, milliseconds);
  return () => clearInterval(timer);
}
