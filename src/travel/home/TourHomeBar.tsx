/*
 * Draws the bar with the departure city, the search field and the message button. It observes the
 * model, so the city's name changes as soon as the phone is located or the member chooses. Presses
 * go straight to the model, which opens the next screen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { MessageButton } from '../../community/shared/MessageButton';
import type { TourHomeModel } from './TourHomeModel';

/** City, search and messages, over the top of the banners. */
export const TourHomeBar = observer(function TourHomeBar({ model }: { model: TourHomeModel }) {
  // The bar begins at the very top of its parent, so the inset keeps its content below the status
  // bar; 6 more gives it some air.
  const { top } = useSafeAreaInsets();
  return (
    <LinearGradient colors={[color.overPicture, color.clear]} style={[styles.bar, { paddingTop: top + 6 }]}>
      <Touch accessibilityLabel={`出发地 ${model.city}`} style={styles.city} onPress={model.chooseCity}>
        <Icon name="map-pin" tone="white" />
        <AppText size="note" bold tone="white" numberOfLines={1}>
          {model.city}
        </AppText>
      </Touch>
      <Touch accessibilityLabel="搜索" hitSlop={5} style={styles.search} onPress={model.search}>
        <Icon name="search" size={16} tone="soft" />
        <AppText size="note" tone="hint">
          目的地/游胜地
        </AppText>
      </Touch>
      <MessageButton tone="white" />
    </LinearGradient>
  );
});

/**
 * Being absolute, the bar takes no room and the banners keep their place under it. The city grows
 * from 40 to at most 72 wide, on one line, and the search field fills what the city and the
 * message button leave.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingBottom: room.l,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
  },
  city: { minWidth: 40, maxWidth: 72, alignItems: 'center' },
  search: {
    flex: 1,
    height: 34,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    borderRadius: corner.round,
    backgroundColor: color.card,
  },
});
