/*
 * Shows options as rows of one fixed height and marks those that `isChosen` accepts. It keeps no
 * choice itself: a tap goes to `onPick`, and the mark moves when the parent passes a new
 * `isChosen`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Icon } from '../base/Icon';
import { List } from '../base/List';
import { Touch } from '../base/Touch';
import { room } from '../kit/theme';

type Props<Option> = {
  options: readonly Option[];
  nameOf: (option: Option) => string;
  isChosen: (option: Option) => boolean;
  onPick: (option: Option) => void;
};

const rowHeight = 48;

/** One of many, a row each: a sort order, a district. */
export function ChoiceMenu<Option>({ options, nameOf, isChosen, onPick }: Props<Option>) {
  // The first match, or -1 if nothing is chosen, which leaves the list at its top. Index 6 does
  // too, while 7 starts the list at row 4, with three rows above the choice.
  const chosenIndex = options.findIndex(isChosen);
  // Ten options ask for 480, and the menu shrinks and scrolls where its parent has less.
  // `extraData` makes rows redraw when the choice changes but the options do not.
  return (
    <View style={[styles.menu, { height: options.length * rowHeight }]}>
      <List
        data={options}
        extraData={isChosen}
        // A choice made earlier is in sight.
        initialScrollIndex={chosenIndex > 6 ? chosenIndex - 3 : undefined}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        renderItem={({ item }) => {
          const chosen = isChosen(item);
          return (
            <Touch aria-selected={chosen} style={styles.row} onPress={() => onPick(item)}>
              <AppText size="body" tone={chosen ? 'accentText' : 'text'} bold={chosen} numberOfLines={1} style={styles.name}>
                {nameOf(item)}
              </AppText>
              {chosen ? <Icon name="check" tone="accentText" /> : null}
            </Touch>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { flexShrink: 1 },
  row: { height: rowHeight, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});
