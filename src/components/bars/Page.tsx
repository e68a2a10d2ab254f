import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useColors } from '../kit/theme';
import { NavBar } from './NavBar';

type Props = { title?: string; /** In place of the standard bar. */ bar?: ReactNode; children: ReactNode };

/** A whole screen: its bar, and below it the page's ground. What covers the page while it waits leaves the way back free. */
export function Page({ title, bar = <NavBar title={title} />, children }: Props) {
  const { page } = useColors();
  return (
    <View style={{ flex: 1, backgroundColor: page }}>
      {bar}
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  );
}
