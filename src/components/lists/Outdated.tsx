import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type Props = { isOutdated: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Rows of a `Pager` that still answer the former question: pale, and out of reach for fingers and keyboards. */
export function Outdated({ isOutdated, style, children }: Props) {
  // React Native's types do not know it.
  const forBrowsers = { inert: isOutdated };
  return (
    <View {...forBrowsers} style={[style, isOutdated && styles.pale]} pointerEvents={isOutdated ? 'none' : 'auto'}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ pale: { opacity: 0.4 } });
