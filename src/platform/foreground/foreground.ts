import { AppState } from 'react-native';

/** Tells when the app, or the browser tab that holds it, comes to the front again. */
export function onForeground(handler: () => void): () => void {
  let away = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active' && away) handler();
    away = state !== 'active';
  });
  return () => subscription.remove();
}
