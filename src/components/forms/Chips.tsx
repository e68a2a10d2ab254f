import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { width } from '../kit/sizes';
import { corner, useColors } from '../kit/theme';

type Props<Value> = {
  options: readonly { value: Value; name: string; off?: boolean }[];
  /** Absent where a tap leads away. */
  isChosen?: (value: Value) => boolean;
  onPress: (value: Value) => void;
  /** That many in a line, all equally wide; otherwise each is as wide as its words. */
  columns?: 2 | 3 | 4;
};

/** What the gaps leave down to the narrowest phone; four in a line still hold six signs each. */
const widths = { 2: '47.5%', 3: '30.8%', 4: '23.4%' } as const;

function ChipsView<Value extends string | number>({ options, isChosen = () => false, onPress, columns }: Props<Value>) {
  const colors = useColors();
  // Long words would run over the round ends, and on the narrowest phones be cut.
  const isClose = columns === 4 && options.some(({ name }) => name.length > 5);
  const fitting = isClose && width < 360 ? 3 : columns;
  return (
    <View style={[styles.chips, fitting === 4 && styles.close]}>
      {options.map(({ value, name, off = false }, index) => {
        const chosen = isChosen(value);
        return (
          <Touch
            key={index}
            aria-selected={chosen}
            // Half of the gap to the next one.
            hitSlop={4}
            disabled={off}
            style={[
              styles.chip,
              fitting ? { width: widths[fitting], paddingHorizontal: 0 } : null,
              chosen
                ? { backgroundColor: colors.tint, borderColor: colors.accentText }
                : { backgroundColor: colors.page, borderColor: colors.page },
            ]}
            onPress={() => onPress(value)}
          >
            <AppText
              size={isClose ? 'mini' : 'note'}
              bold={chosen}
              tone={off ? 'mark' : chosen ? 'accentText' : 'text'}
              numberOfLines={columns && 1}
              style={off ? styles.off : null}
            >
              {name}
            </AppText>
          </Touch>
        );
      })}
    </View>
  );
}

/** A few words to choose from: one or several, as the screen's `isChosen` says, which may read a model. */
export const Chips = observer(ChipsView) as typeof ChipsView;

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  close: { columnGap: 5 },
  chip: {
    minHeight: 32,
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 5,
    borderRadius: corner.round,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: { textDecorationLine: 'line-through' },
});
