import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps } from 'react-native';

/** A form that scrolls, so that the input in use stays above the keyboard. Browsers see to it themselves. */
export function KeyboardScroll(props: ScrollViewProps) {
  const form = (
    <ScrollView
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      {...props}
    />
  );
  if (Platform.OS !== 'android') return form;
  return (
    <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
      {form}
    </KeyboardAvoidingView>
  );
}
