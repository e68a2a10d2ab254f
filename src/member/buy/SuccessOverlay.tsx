/*
 * Draws the success picture over a veil that covers its parent, with a close button above. It has
 * no visibility switch, so it shows for as long as the owner renders it, and both taps are
 * reported through callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';

/** "The card is yours": waits here for the member to come back from the pay result. */
export function SuccessOverlay({ onClose, onPress }: { onClose: () => void; onPress: () => void }) {
  // The veil is a plain View and not a native modal, so accessibilityViewIsModal is what tells
  // VoiceOver to pass over the sibling views behind it.
  return (
    <View style={styles.dim} accessibilityViewIsModal>
      <Touch accessibilityLabel="关闭" style={styles.close} hitSlop={10} onPress={onClose}>
        <Icon name="circle-x" size={32} tone="white" strokeWidth={1.4} />
      </Touch>
      <Touch accessibilityLabel="购卡成功" activeOpacity={0.95} onPress={onPress}>
        <Picture
          source={require('../../resource/imgs/member/buySuccess.png') as number}
          style={styles.picture}
          contentFit="fill"
        />
      </Touch>
    </View>
  );
}

/**
 * The picture is centred and 0.805 of the width, which leaves about 0.0975 on each side. The close
 * button's right margin of 0.08 therefore puts it close to the picture's right edge.
 */
const styles = StyleSheet.create({
  dim: { ...fill, alignItems: 'center', justifyContent: 'center', backgroundColor: color.veil },
  close: { alignSelf: 'flex-end', marginRight: width * 0.08, marginBottom: 14 },
  picture: { width: width * 0.805, height: width * 1.064, borderRadius: 20, overflow: 'hidden' },
});
