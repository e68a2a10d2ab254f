/*
 * Turns a few colour props into the strip, row and line of a BarFrame, and fits the title's width
 * to the buttons.
 */
import { StyleSheet } from 'react-native';

import { __IOS__, gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { color } from '../kit/theme';
import { BarFrame, type BarSlots } from './BarFrame';

type Props = BarSlots & {
  title?: string;
  /** Colours the title and the back arrow. */
  titleColor?: string;
  backgroundColor?: string;
  /** `color.clear` for a bar without a line. */
  lineColor?: string;
};

/** The standard bar of a screen. */
export function NavBar({ title, titleColor, backgroundColor = color.card, lineColor = color.line, ...slots }: Props) {
  // On iOS the strip takes the bar's background; elsewhere it does so only for color.clear, and is
  // color.card otherwise. BarFrame also weighs the strip when it chooses light signs.
  return (
    <BarFrame
      {...slots}
      arrowColor={titleColor}
      stripColor={__IOS__ || backgroundColor === color.clear ? backgroundColor : color.card}
      rowStyle={{ backgroundColor, borderBottomWidth: 1, borderBottomColor: lineColor }}
    >
      <AppText
        accessibilityRole="header"
        numberOfLines={1}
        style={[styles.title, slots.rightElment ? null : styles.long, titleColor ? { color: titleColor } : null]}
      >
        {title}
      </AppText>
    </BarFrame>
  );
}

/**
 * On a screen 390 wide, the title gets up to 195 beside a right element and 294 without one.
 */
const styles = StyleSheet.create({
  title: { maxWidth: gScreen.width / 2, fontSize: 18, fontWeight: '500', color: color.text },
  long: { maxWidth: gScreen.width - 96 },
});
