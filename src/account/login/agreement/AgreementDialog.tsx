/*
 * Lays the service agreement over the current page in a dialog. The heading stays in place while
 * AgreementBody scrolls beneath it, and a round button below the box closes it. The caller owns
 * visible and has to change it in onClose.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { AppText } from '../../../components/base/AppText';
import { Icon } from '../../../components/base/Icon';
import { Touch } from '../../../components/base/Touch';
import { height, width } from '../../../components/kit/sizes';
import { color, type } from '../../../components/kit/theme';
import { Dialog } from '../../../components/overlay/Sheet';
import { AgreementBody } from './AgreementBody';
import { agreementHeading } from './agreementText';

/** The service agreement, to be read without leaving the form. */
export function AgreementDialog({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <Dialog visible={visible} onClose={onClose} dim={0.65} style={styles.room}>
      <View style={styles.box}>
        <AppText accessibilityRole="header" style={styles.title}>
          {agreementHeading}
        </AppText>
        <Scroll contentContainerStyle={styles.text}>
          <AgreementBody />
        </Scroll>
      </View>
      <Touch accessibilityLabel="关闭" hitSlop={12} style={styles.close} onPress={onClose}>
        <Icon name="circle-x" size={32} tone="white" strokeWidth={1.4} />
      </Touch>
    </Dialog>
  );
}

/**
 * The room is transparent so that the box looks like the card and the close button seems to float
 * under it. In a window of 390 by 844 the room is about 304 wide and the box 557 high. The box
 * hides its overflow, which keeps the scrolling text inside the rounded corners.
 */
const styles = StyleSheet.create({
  room: { width: width * 0.78, maxHeight: '94%', alignItems: 'center', backgroundColor: 'transparent' },
  box: {
    alignSelf: 'stretch',
    height: height * 0.66,
    // A browser's window may have become smaller.
    flexShrink: 1,
    borderRadius: 14,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  title: { paddingTop: 20, paddingBottom: 12, ...type.title, textAlign: 'center', color: color.text },
  text: { paddingHorizontal: 18, paddingBottom: 20 },
  close: { marginTop: 22 },
});
