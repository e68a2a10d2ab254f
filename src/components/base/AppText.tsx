import { Text, type TextProps } from 'react-native';

/** Texts keep their designed size whatever the phone's font setting says. */
export function AppText(props: TextProps) {
  return <Text allowFontScaling={false} {...props} />;
}
