import type { ReactNode } from 'react';
import { Platform, Pressable, View, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

export type TouchProps = Omit<PressableProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
};

/** A double click in a browser would select the page's text; and there a short tap is seen only if its dimming fades. */
const forBrowsers = Platform.select({
  web: { userSelect: 'none', transitionProperty: 'opacity', transitionDuration: '120ms' } as ViewStyle,
  default: {},
});

/** Browsers know no `hitSlop`; index.html gives such a view a wider edge instead. */
const widened = (slop: unknown) => (Platform.OS === 'web' && slop ? { dataSet: { wide: Number(slop) } } : null);

/** What is chosen among buttons: browsers call it pressed, and tell nothing of a selected one. */
const chosenInBrowsers = ({ role, accessibilityRole, 'aria-selected': chosen }: PressableProps) =>
  Platform.OS === 'web' && chosen !== undefined && !role && !accessibilityRole
    ? { 'aria-selected': undefined, 'aria-pressed': chosen }
    : null;

/** Anything that answers a tap. It dims while pressed. */
export function Touch({ style, activeOpacity = 0.75, disabled, ...props }: TouchProps) {
  return (
    <Pressable
      accessibilityRole="button"
      disabled={disabled}
      {...widened(props.hitSlop)}
      {...props}
      {...chosenInBrowsers(props)}
      style={({ pressed }) => [forBrowsers, style, pressed && !disabled ? { opacity: activeOpacity } : null]}
    />
  );
}

type TouchIfProps = TouchProps & { children: ReactNode };

/** A row that leads somewhere, or only shows: then the buttons inside it stay free. */
export const TouchIf = (props: TouchIfProps) =>
  props.onPress ? <Touch {...props} /> : <View style={props.style}>{props.children}</View>;
