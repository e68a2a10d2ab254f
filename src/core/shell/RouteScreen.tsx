/*
 * Finds the component for a route and draws it inside its own place context and error boundary; an
 * id without a screen leaves a blank page.
 */
import { memo, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StackRoute } from '../navigation/stack';
import { PlaceContext, useServices } from '../screen/contexts';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenLookup } from './screenLookup';

/** One screen of the stack, with a navigator that is its own. */
export const RouteScreen = memo(function RouteScreen({ route }: { route: StackRoute }) {
  const { stack } = useServices();
  const screenFor = useContext(ScreenLookup);
  // The navigator gets a check, not a fixed answer, whether this route is on top. Kept as state,
  // it stays the same object over renders.
  const [place] = useState(() => ({ navigator: stack.navigatorFor(() => stack.top.key === route.key) }));
  const [Screen] = useState(() => screenFor(route.id));
  return (
    <PlaceContext value={place}>
      <View style={styles.screen}><ScreenBoundary>{Screen ? <Screen params={route.params} /> : null}</ScreenBoundary></View>
    </PlaceContext>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#FFFFFF' } });
