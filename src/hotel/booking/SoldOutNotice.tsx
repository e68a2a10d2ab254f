/*
 * Shows a dialog telling that the chosen room type is sold out. The dialog's own closing and its
 * single answer share the onClose handler, so both have the same effect, while the owner decides
 * through visible when it appears.
 */
import { StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { room } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';

/** Any way out of it leaves the form as well. */
export const SoldOutNotice = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => (
  <Dialog visible={visible} onClose={onClose}>
    <Question text="“该房型艺龙已售罄，请您重新选择其他房型”" answers={[{ title: '我知道了', onPress: onClose }]}>
      <Picture source={require('../../resource/imgs/hotelEmpty.png') as number} style={styles.picture} />
    </Question>
  </Dialog>
);

const styles = StyleSheet.create({ picture: { width: 96, height: 96, alignSelf: 'center', marginBottom: room.l } });
