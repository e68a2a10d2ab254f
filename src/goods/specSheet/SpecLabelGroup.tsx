/*
 * Draws a titled row of pills, one for each label, and reports a tap to the parent with the whole
 * button. It keeps no state: which pill is selected and which are disabled is worked out from the
 * props on each render.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { color, type } from '../../components/kit/theme';
import type { SpecButton } from '../shared/goodsRecord';

type Props = {
  title: string;
  labels: readonly SpecButton[];
  /**
   * Compared with each button's no; while it is undefined, no pill is selected.
   */
  selectedNo?: string;
  /**
   * Without it every pill can be pressed.
   */
  getType?: (button: SpecButton) => 'normal' | 'disabled';
  onSkuPress: (button: SpecButton) => void;
};

/** One spec row: its values as pills. */
export function SpecLabelGroup({ title, labels, selectedNo, getType, onSkuPress }: Props) {
  return (
    <View style={styles.group}>
      <AppText style={styles.title}>{title}</AppText>
      <View style={styles.labels}>
        {labels.map((button) => {
          // The match is by no and not by object identity, so the parent may pass freshly read
          // buttons.
          const selected = button.no === selectedNo;
          // The selected pill is left enabled whatever getType says, so that a tap on it still
          // reaches onSkuPress and the parent can clear the row.
          const disabled = !selected && getType?.(button) === 'disabled';
          return (
            <Touch
              key={button.no}
              disabled={disabled}
              aria-selected={selected}
              style={[styles.label, selected && styles.selected]}
              onPress={() => onSkuPress(button)}
            >
              <AppText style={[styles.text, selected && styles.selectedText, disabled && styles.disabledText]}>
                {button.text}
              </AppText>
            </Touch>
          );
        })}
      </View>
    </View>
  );
}

const accent = color.accentText;

const styles = StyleSheet.create({
  group: { paddingTop: 16 },
  title: { ...type.body, fontWeight: '600', color: color.text },
  labels: { marginTop: 10, flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  label: {
    minWidth: 56,
    minHeight: 34,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: color.line,
    backgroundColor: color.page,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { borderColor: accent, backgroundColor: color.fill },
  text: { ...type.note, color: color.text },
  selectedText: { color: accent },
  disabledText: { color: color.mark, textDecorationLine: 'line-through' },
});
