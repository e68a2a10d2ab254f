/*
 * Puts a title on BarFrame, with a background, a text colour and a bottom line that fall back to
 * theme values.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { gScreen } from '../../core/env/device';
import { AppText } from '../base/AppText';
import { BarFrame, type BarSlots } from './BarFrame';
import { color } from '../kit/theme';

type Look = {
  backgroundColor?: string;
  titleColor?: string;
  borderBottomColor?: string;
  bottomLineHeight?: number;
};
type Props = Omit<BarSlots, 'rightElment'> & Look & { title?: string; rightElement?: BarSlots['rightElment'] };

/** A bar that keeps the colours it was made with, whatever its screen passes later. */
export function ActionBar({ title, rightElement, leftElment, onBackPress, titleColor, ...first }: Props) {
  // useState takes this object on the first render alone, and no setter is kept. To show other
  // colours a screen must mount the bar anew, for example under another key. A bottomLineHeight of
  // 0 stays 0, since ?? replaces only null and undefined.
  const [look] = useState({
    backgroundColor: first.backgroundColor ?? color.card,
    titleColor: titleColor ?? color.text,
    borderBottomColor: first.borderBottomColor ?? color.line,
    borderBottomWidth: first.bottomLineHeight ?? 1,
  });
  // The title's colour belongs to the text; what remains is a plain view style for the row.
  const { titleColor: ink, ...row } = look;
  return (
    <BarFrame leftElment={leftElment} rightElment={rightElement} onBackPress={onBackPress} arrowColor={titleColor} rowStyle={row}>
      <AppText accessibilityRole="header" style={[styles.title, { color: ink }]}>
        {title}
      </AppText>
    </BarFrame>
  );
}

const styles = StyleSheet.create({
  title: { flexShrink: 1, maxWidth: gScreen.width - 80, fontSize: 14, textAlign: 'center' },
});
