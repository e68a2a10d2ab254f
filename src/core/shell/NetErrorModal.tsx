import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { fitPx } from '../../components/kit/sizes';
import { useServices } from '../screen/contexts';

/** Opens whenever a request fails; only its button, drawn in the picture, closes it. */
export const NetErrorModal = observer(function NetErrorModal() {
  const { appStore } = useServices();
  if (!appStore.netErrorVisible) return null;
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <View>
        <Picture source={require('../../resource/imgs/netError.png') as number} style={styles.picture} />
        <Touch
          accessibilityLabel="知道了"
          style={styles.button}
          onPress={() => {
            appStore.netErrorVisible = false;
          }}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  dim: {
    ...fill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  picture: { width: fitPx(580), height: fitPx(720) },
  button: { position: 'absolute', bottom: fitPx(95), width: fitPx(580), height: fitPx(99) },
});
