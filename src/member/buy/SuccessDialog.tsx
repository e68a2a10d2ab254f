/*
 * Shows the success picture in a dimmed dialog with a close button above it. It keeps no state:
 * the owner decides when it is visible, and both ways out are callbacks to that owner.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';

/**
 * onClose serves the close button and the dialog's own closing, while onPress belongs to the
 * picture, so the owner can dismiss in one case and leave the page in the other.
 */
type Props = { visible: boolean; onClose: () => void; onPress: () => void };

/** "The card is yours": waits here for the member to come back from the pay result. */
export function SuccessDialog({ visible, onClose, onPress }: Props) {
  return (
    <Dialog visible={visible} dim={0.76} onClose={onClose} style={styles.dialog}>
      <Touch accessibilityLabel="关闭" style={styles.close} hitSlop={10} onPress={onClose}>
        <Icon name="circle-x" size={32} tone="white" strokeWidth={1.4} />
      </Touch>
      <Touch accessibilityLabel="购卡成功，我知道了" activeOpacity={0.95} onPress={onPress}>
        <Picture
          source={require('../../resource/imgs/member/buySuccess.png') as number}
          style={styles.picture}
          contentFit="fill"
        />
      </Touch>
    </Dialog>
  );
}

/**
 * The dialog and the picture share the factor 0.805 and should change together, or the close
 * button no longer lines up with the picture's right edge.
 */
const styles = StyleSheet.create({
  dialog: { width: width * 0.805, backgroundColor: color.clear, overflow: 'visible' },
  close: { alignSelf: 'flex-end', marginBottom: 14 },
  picture: { width: width * 0.805, height: width * 1.064, borderRadius: 20, overflow: 'hidden' },
});
