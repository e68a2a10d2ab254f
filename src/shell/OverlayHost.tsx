import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { fill } from '../components/kit/fill';
import { useServices } from '../core/screen/contexts';

export const OverlayHost = observer(function OverlayHost() {
  const { overlays } = useServices();
  return overlays.entries.map(({ key, content, inFront }) =>
    inFront() ? (
      <View key={key} style={fill} pointerEvents="box-none">
        {content}
      </View>
    ) : null,
  );
});
