/*
 * Draws the rows in which a guest sets city, stay, keyword and price, and the small links below
 * the search button. SearchRows keeps no state: it reads the model, and taps call the model, which
 * changes and has the rows drawn again. Taps on the stay and price rows open sheets that
 * HotelHomeScreen draws, so these rows need that screen around them.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { Rows } from '../../components/cards/Row';
import type { IconName } from '../../components/kit/iconPaths';
import { room } from '../../components/kit/theme';
import { StayRow } from '../../components/stay/StayRow';
import { dayWord } from '../../components/stay/stayDays';
import type { HotelHomeModel } from './HotelHomeModel';

/**
 * "wish" is the text to show, and an empty one means that nothing was chosen. The row then shows
 * the hint in a paler role and has no clear button, so onClear can be reached just while there is
 * something to clear.
 */
type WishProps = { icon: IconName; wish: string; hint: string; onPress: () => void; onClear: () => void };

/** A wish that may stay open, and can be taken back. */
function Wish({ icon, wish, hint, onPress, onClear }: WishProps) {
  // The clear button stands beside the large touch area and not inside it, so clearing a wish does
  // not also open its picker.
  return (
    <View style={styles.row}>
      <Touch style={styles.wish} onPress={onPress}>
        <Icon name={icon} tone="accent" />
        <AppText size="body" tone={wish ? 'text' : 'hint'} numberOfLines={1} style={styles.words}>
          {wish || hint}
        </AppText>
      </Touch>
      {wish ? (
        <Touch accessibilityLabel="清除" hitSlop={12} onPress={onClear}>
          <Icon name="x" size={16} tone="mark" />
        </Touch>
      ) : null}
    </View>
  );
}

/** What is searched for: city, stay, keyword, price and stars. */
export const SearchRows = observer(function SearchRows({ model }: { model: HotelHomeModel }) {
  // These are read while rendering, which is how the observer learns what to follow. A new keyword
  // redraws the rows even though the parent still passes the same model.
  const { address, isShowAddress, street, stay, keyword, starLevelText, priceStars } = model;
  // With isShowAddress set, the first row names the street, such as 文三路 90 号, in place of the city
  // 杭州. The city itself is still the model's address.
  return (
    <Rows>
      <View style={[styles.row, styles.city]}>
        <Touch style={styles.place} onPress={model.chooseCity}>
          <AppText size={isShowAddress ? 'title' : 'figure'} numberOfLines={1}>
            {isShowAddress ? street : address.title}
          </AppText>
        </Touch>
        <Touch style={styles.link} hitSlop={12} onPress={model.showLocationDetail}>
          <Icon name="map-pin" size={16} tone="accentText" />
          <AppText size="note" tone="accentText">
            当前位置
          </AppText>
        </Touch>
      </View>
      <Touch style={styles.stay} onPress={model.days.open}>
        <StayRow stay={stay} heads={[dayWord(stay.from, 'from'), dayWord(stay.to, 'to')]} />
      </Touch>
      {address.isGat === 2 ? null : (
        // Words are known by cities at home; the list of hotels abroad has a field of its own.
        <Wish icon="search" wish={keyword} hint="关键词／酒店／地址" onPress={model.chooseKeyword} onClear={model.clearKeyword} />
      )}
      <Wish
        icon="sliders-horizontal"
        wish={starLevelText}
        hint="价格/星级"
        onPress={() => priceStars.toggle('price')}
        onClear={priceStars.clear}
      />
    </Rows>
  );
});

/**
 * The links share the width evenly through flex, so another one makes each of them narrower.
 */
export function QuickLink({ icon, title, onPress }: { icon: IconName; title: string; onPress: () => void }) {
  return (
    <Touch style={[styles.link, styles.quick]} onPress={onPress}>
      <Icon name={icon} size={16} tone="soft" />
      <AppText size="note" tone="soft">
        {title}
      </AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 52, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', gap: room.m },
  wish: { flex: 1, minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: room.m },
  city: { minHeight: 60 },
  place: { flex: 1, minHeight: 60, justifyContent: 'center' },
  stay: { paddingHorizontal: room.l, paddingVertical: room.m },
  words: { flex: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  quick: { flex: 1, height: 44, justifyContent: 'center', gap: 6 },
});
