import { Keyboard } from 'react-native';

/** Tells each time the phone's keyboard has gone, whichever input it belonged to. */
export function onKeyboardClosed(handler: () => void): () => void {
  const subscription = Keyboard.addListener('keyboardDidHide', handler);
  return () => subscription.remove();
}
