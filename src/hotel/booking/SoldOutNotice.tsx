import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';

/** Any way out of it leaves the form as well. */
export function SoldOutNotice({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <Dialog visible={visible} onClose={onClose}>
      <View style={styles.notice}>
        <Picture source={require('../../resource/imgs/hotelEmpty.png') as number} style={styles.picture} />
        <AppText size="body" style={styles.words}>
          “该房型艺龙已售罄，请您重新选择其他房型”
        </AppText>
        <PrimaryButton title="我知道了" onPress={onClose} />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  notice: { padding: room.xl, alignItems: 'center', gap: room.l },
  picture: { width: 96, height: 96 },
  words: { textAlign: 'center' },
});
