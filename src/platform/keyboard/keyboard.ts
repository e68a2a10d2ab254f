import { Keyboard, Platform } from 'react-native';

/** Tells each time the phone's keyboard has gone, whichever input it belonged to. */
export function onKeyboardClosed(handler: () => void): () => void {
  const subscription = Keyboard.addListener('keyboardDidHide', handler);
  return () => subscription.remove();
}

/** Where the keyboard begins, from the top of the window; undefined when it goes. iPhones tell before it moves. */
export function onKeyboardMoved(handler: (top: number | undefined) => void): () => void {
  const isEarly = Platform.OS === 'ios';
  const subscriptions = [
    Keyboard.addListener(isEarly ? 'keyboardWillShow' : 'keyboardDidShow', (event) => {
      if (isEarly) Keyboard.scheduleLayoutAnimation(event);
      // Some iPhones that fade instead of sliding give no place, only 0.
      handler(event.endCoordinates.screenY || undefined);
    }),
    Keyboard.addListener(isEarly ? 'keyboardWillHide' : 'keyboardDidHide', (event) => {
      if (isEarly) Keyboard.scheduleLayoutAnimation(event);
      handler(undefined);
    }),
  ];
  return () => subscriptions.forEach((subscription) => subscription.remove());
}

export const closeKeyboard = (): void => Keyboard.dismiss();
