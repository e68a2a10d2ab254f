import { Platform } from 'react-native';

import { KeyboardRoom } from './KeyboardRoom';
import { Scroll, type ScrollProps } from './Scroll';

/** A form that scrolls, so that the input in use stays above the keyboard. iPhones and browsers see to it themselves. */
export function KeyboardScroll(props: ScrollProps) {
  const form = (
    <Scroll
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      {...props}
    />
  );
  return Platform.OS === 'android' ? <KeyboardRoom>{form}</KeyboardRoom> : form;
}
