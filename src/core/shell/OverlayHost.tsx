/*
 * Draws the overlay entries in list order while their `inFront()` holds; one that fails it is
 * unmounted and loses its state. Touches beside the content pass through.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { useServices } from '../screen/contexts';

export const OverlayHost = observer(function OverlayHost() {
  const { overlays } = useServices();
  return overlays.entries.map(({ key, content, inFront }) =>
    inFront() ? (
      <View key={key} style={StyleSheet.absoluteFill} pointerEvents="box-none">
        {content}
      </View>
    ) : null,
  );
});
