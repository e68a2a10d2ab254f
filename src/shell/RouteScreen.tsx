import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { color } from '../components/kit/theme';
import type { StackRoute } from '../core/navigation/stackRoutes';
import { PlaceContext, useServices } from '../core/screen/contexts';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenOf } from './ScreenOf';

/** One screen of the stack, with a navigator that is its own. */
export const RouteScreen = memo(function RouteScreen({ route }: { route: StackRoute }) {
  const { stack } = useServices();
  const [place] = useState(() => ({ navigator: stack.navigatorFor(() => stack.top.key === route.key) }));
  return (
    <PlaceContext value={place}>
      <View style={styles.screen}>
        <ScreenBoundary>
          <ScreenOf id={route.id} params={route.params} />
        </ScreenBoundary>
      </View>
    </PlaceContext>
  );
});

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: color.card } });
