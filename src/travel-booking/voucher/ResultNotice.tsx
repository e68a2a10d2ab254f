/*
 * Shows a picture in a dialog, with words laid over its lower edge and a round close button
 * beneath. The caller owns the visibility: the back action and the close button just call onClose,
 * so the dialog stays until visible turns false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { color } from '../../components/kit/theme';
import { Dialog } from '../../components/overlay/Sheet';

type Props = {
  visible: boolean;
  picture: number;
  name: string;
  /**
   * Without it the picture is a disabled Touch, so a tap on it does nothing and onClose is the one
   * way out.
   */
  onPress?: () => void;
  onClose: () => void;
  /** Over the lower part of the picture. */
  children?: ReactNode;
};

/** How a payment ended, as a picture, with a way out below it. */
export const ResultNotice = ({ visible, picture, name, onPress, onClose, children }: Props) => (
  <Dialog visible={visible} onBack={onClose} style={styles.notice}>
    <Touch accessibilityLabel={name} disabled={!onPress} onPress={onPress}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.words}>{children}</View>
    </Touch>
    <Touch accessibilityLabel="关闭" hitSlop={8} style={styles.close} onPress={onClose}>
      <Icon name="circle-x" size={36} tone="white" strokeWidth={1.3} />
    </Touch>
  </Dialog>
);

const styles = StyleSheet.create({
  notice: { width: 264, alignItems: 'center', backgroundColor: color.clear },
  picture: { width: 264, height: 240 },
  words: { position: 'absolute', left: 20, right: 20, bottom: 12 },
  close: { marginTop: 20 },
});
