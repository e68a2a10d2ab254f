/** Another tab hides the page, another window only takes the focus; a frame inside the page does neither. */
export function onForeground(handler: () => void): () => void {
  let away = document.hidden;
  const leave = () => {
    away ||= document.hidden || document.activeElement?.tagName !== 'IFRAME';
  };
  const comeBack = () => {
    if (!away || document.hidden) return;
    away = false;
    handler();
  };
  const change = () => (document.hidden ? leave() : comeBack());
  window.addEventListener('blur', leave);
  window.addEventListener('focus', comeBack);
  document.addEventListener('visibilitychange', change);
  return () => {
    window.removeEventListener('blur', leave);
    window.removeEventListener('focus', comeBack);
    document.removeEventListener('visibilitychange', change);
  };
}
