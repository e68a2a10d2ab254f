/*
 * Shows a bottom sheet with a short list of words, one of which may be marked as chosen. A tap
 * reports the index and closes the sheet at once, so the confirm button in the header merely
 * closes it too. The caller owns both the visibility and the choice.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseHeader } from '../../components/bars/CloseHeader';
import { AppText } from '../../components/base/AppText';
import { Touch } from '../../components/base/Touch';
import { Rows } from '../../components/cards/Row';
import { CheckMark } from '../../components/forms/CheckMark';
import { room } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';

type Props = {
  visible: boolean;
  title: string;
  /**
   * The words also serve as React keys, so they must be unique.
   */
  options: readonly string[];
  /**
   * Counted from 0; a number outside the list, such as -1, marks no row.
   */
  chosen: number;
  onPick: (index: number) => void;
  onClose: () => void;
};

/** A few words to choose from; a tap chooses. */
export function PickSheet({ visible, title, options, chosen, onPick, onClose }: Props) {
  // Added to the padding below, so the last row stays clear of the screen's bottom inset.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet visible={visible} onClose={onClose}>
      <CloseHeader title={title} onClose={onClose} confirm={{ title: '确定', onPress: onClose }} />
      <View accessibilityRole="radiogroup" style={{ paddingBottom: bottom + room.m }}>
        <Rows>
          {options.map((name, index) => (
            <Touch
              key={name}
              accessibilityRole="radio"
              aria-checked={index === chosen}
              style={styles.row}
              onPress={() => {
                // Reports the pick before closing, so the caller has the new index when `onClose`
                // runs.
                onPick(index);
                onClose();
              }}
            >
              <AppText size="body" style={styles.name}>
                {name}
              </AppText>
              {index === chosen ? <CheckMark checked /> : null}
            </Touch>
          ))}
        </Rows>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});
