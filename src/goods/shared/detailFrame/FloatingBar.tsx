/*
 * Draws the bar over the goods' pictures, with a button back at the left and the page's share
 * element, if there is one, at the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { ActionBar } from '../../../components/bars/ActionBar';
import { Picture } from '../../../components/base/Picture';
import { Touch } from '../../../components/base/Touch';
import { color } from '../../../components/kit/theme';
import { useNavigator } from '../../../core/screen/contexts';

/** Round buttons that stand on the goods' picture. */
export function FloatingBar({ share }: { share?: ReactNode }) {
  const navigator = useNavigator();
  // The bar has no colour and no line, so the pictures show through. A hitSlop of 8 on each side
  // makes the 32 wide icon touchable over 48.
  return (
    <ActionBar
      backgroundColor={color.clear}
      bottomLineHeight={0}
      leftElment={
        <Touch accessibilityLabel="返回" hitSlop={8} style={styles.back} onPress={navigator.pop}>
          <Picture source={require('../../../resource/imgs/goods/backDark.png') as number} style={styles.icon} />
        </Touch>
      }
      rightElement={share}
    />
  );
}

const styles = StyleSheet.create({ back: { marginLeft: 12 }, icon: { width: 32, height: 32 } });
