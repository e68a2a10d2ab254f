import { StyleSheet } from 'react-native';

import { __IOS__, gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { colors } from '../kit/colors';
import { BarFrame, type BarSlots } from './BarFrame';

type Props = BarSlots & {
  title?: string;
  /** Colours the title and the back arrow. */
  titleColor?: string;
  backgroundColor?: string;
  /** `colors.transparent` for a bar without a line. */
  lineColor?: string;
};

/** The standard bar of a screen. */
export function NavBar({
  title,
  titleColor,
  backgroundColor = '#FFFFFF',
  lineColor = colors.line,
  ...slots
}: Props) {
  return (
    <BarFrame
      {...slots}
      arrowColor={titleColor}
      stripColor={__IOS__ ? backgroundColor : '#FFFFFF'}
      rowStyle={{ backgroundColor, borderBottomWidth: 1, borderBottomColor: lineColor }}
    >
      <AppText
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, titleColor ? { color: titleColor } : null]}
      >
        {title}
      </AppText>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  title: { maxWidth: gScreen.width / 2, fontSize: 18, fontWeight: '500', color: '#222222' },
});
