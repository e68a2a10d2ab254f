import { AppState } from 'react-native';

/**
 * Tells when the app, or the browser tab that holds it, comes to the front again. A question of the phone's own
 * that lies over it for a moment, "inactive" on iPhones, takes nobody away.
 */
export function onForeground(handler: () => void): () => void {
  let away = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'inactive') return;
    if (state === 'active' && away) handler();
    away = state === 'background';
  });
  return () => subscription.remove();
}
