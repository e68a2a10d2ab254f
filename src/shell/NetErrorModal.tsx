import { StyleSheet } from 'react-native';

import { AppText } from '../components/base/AppText';
import { Picture } from '../components/base/Picture';
import { PrimaryButton } from '../components/base/PrimaryButton';
import { room } from '../components/kit/theme';
import { Announcement } from '../components/overlay/Announcement';
import { useBackKey } from '../components/overlay/useBackKey';
import { useServices } from '../core/screen/contexts';

/** Opens whenever a request fails; its button closes it, or the back key. */
export function NetErrorModal() {
  const { appStore } = useServices();
  const close = () => {
    appStore.netErrorVisible = false;
  };
  useBackKey(() => {
    close();
    return true;
  });
  return (
    <Announcement style={styles.card}>
      <Picture source={require('../resource/imgs/netError.png') as number} style={styles.picture} />
      <AppText size="title" bold>
        网络开小差了
      </AppText>
      <AppText size="note" tone="soft">
        请检查网络后再试一次
      </AppText>
      <PrimaryButton title="我知道了" style={styles.button} onPress={close} />
    </Announcement>
  );
}

const styles = StyleSheet.create({
  card: { padding: room.xl, gap: room.xs, alignItems: 'center' },
  picture: { width: 200, height: 125 },
  button: { alignSelf: 'stretch', marginTop: room.l },
});
