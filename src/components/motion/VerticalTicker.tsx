import { useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { scaleSizeW, setSpText } from '../kit/sizes';
import { color } from '../kit/theme';
import { useTicker } from './useTicker';

type Shown = string | number;
export type PurchaseNotice = { content: { mobile: Shown; hotelName: Shown; price: Shown; vipPrice: Shown } };
export type TextNotice = { title: string };

type Props = {
  /** Lines of text, or what others have bought. Read once, when the ticker is first shown. */
  data?: readonly (TextNotice | PurchaseNotice)[];
  scrollHeight?: number;
  delay?: number;
  duration?: number;
  numberOfLines?: number;
  enableAnimation?: boolean;
  /** The notice that begins to slide in. */
  onChange?: (index: number) => void;
  kbContainer?: StyleProp<ViewStyle>;
  scrollStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A window of one line, in which short notices slide up one after another. */
export function VerticalTicker({
  data = [],
  scrollHeight = 32,
  delay = 500,
  duration = 500,
  numberOfLines = 2,
  enableAnimation = true,
  onChange,
  kbContainer,
  scrollStyle,
  textStyle,
}: Props) {
  const [notices] = useState(data);
  const offset = useTicker({
    count: notices.length,
    rowHeight: scrollHeight,
    delay,
    duration,
    enabled: enableAnimation,
    onChange,
  });
  if (notices.length === 0) return null;
  return (
    <View style={[styles.window, { height: scrollHeight }, kbContainer]}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {[...notices, ...notices.slice(0, 1)].map((notice, row) => (
          <View key={row} style={[styles.row, { height: scrollHeight }, scrollStyle]}>
            {'content' in notice ? (
              <Purchase {...notice.content} textStyle={textStyle} />
            ) : (
              <AppText numberOfLines={numberOfLines} style={[styles.text, textStyle]}>
                {notice.title}
              </AppText>
            )}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

function Purchase({ mobile, hotelName, price, vipPrice, textStyle }: PurchaseNotice['content'] & Pick<Props, 'textStyle'>) {
  return (
    <View style={styles.purchase}>
      <AppText numberOfLines={2} ellipsizeMode="middle" style={[styles.purchaseText, textStyle]}>
        {`${mobile}成功购买${hotelName},原价：${price}元,`}
        <AppText style={styles.memberPrice}>{`会员支付价：${vipPrice}元`}</AppText>
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { justifyContent: 'center' },
  text: { fontSize: 18, color: color.text },
  purchase: { height: 0.144 * gScreen.width, justifyContent: 'center', paddingLeft: 11, paddingRight: 16 },
  purchaseText: { fontSize: setSpText(18), lineHeight: scaleSizeW(36), color: color.text },
  memberPrice: { color: color.accentText },
});
