/*
 * Draws a row of tabs in the middle of a BarFrame. It holds no state: a tap only reports the
 * option and its index, and the mark moves once the page passes another selectedIndex.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { fitPx } from '../kit/sizes';
import { color } from '../kit/theme';
import { BarFrame, type BarSlots } from './BarFrame';

type Props = BarSlots & {
  /**
   * Each option is also its tab's React key, so no two may be the same.
   */
  options?: readonly string[];
  /** The page sets it, as it scrolls to a section. */
  selectedIndex?: number;
  onPressOption?: (option: string, index: number) => void;
  backgroundColor?: string;
};

const bothSections = ['宝贝', '详情'];

/** The bar of a goods page, with its sections in place of a title. */
export function DetailTabNavBar({
  options = bothSections,
  selectedIndex = 0,
  onPressOption,
  backgroundColor = 'white',
  ...slots
}: Props) {
  // The background goes on the frame's outer view. BarFrame gets no strip colour here, so the same
  // background shows behind the status bar too.
  return (
    <BarFrame {...slots} arrowColor={color.text} style={{ backgroundColor }}>
      <View style={styles.options} accessibilityRole="tablist">
        {options.map((option, index) => {
          const selected = index === selectedIndex;
          return (
            <Touch
              key={option}
              accessibilityRole="tab"
              aria-selected={selected}
              hitSlop={10}
              onPress={() => onPressOption?.(option, index)}
            >
              <AppText style={[styles.text, selected ? styles.selected : null]}>{option}</AppText>
              <View style={[styles.line, selected ? styles.selectedLine : null]} />
            </Touch>
          );
        })}
      </View>
    </BarFrame>
  );
}

/**
 * The line keeps its 2 points of height under each tab and only gains a colour when selected, so
 * the texts do not shift as the choice moves.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: fitPx(60) },
  text: { fontSize: 14, color: color.soft },
  selected: { color: color.text },
  line: { height: 2, marginTop: fitPx(10) },
  selectedLine: { backgroundColor: color.buy },
});
