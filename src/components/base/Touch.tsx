import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type TouchProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
};

/** Anything that answers a tap. It dims while pressed. */
export function Touch({ style, activeOpacity = 0.75, disabled, ...props }: TouchProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      {...props}
      style={({ pressed }) => [style, pressed && !disabled ? { opacity: activeOpacity } : null]}
    />
  );
}
