/*
 * Shows recommended goods as a row of tiles that scrolls sideways; a tap opens the goods on a page
 * of its own. The tile's width is worked out once from the screen's width, so that a little more
 * than three fit.
 */
import { StyleSheet } from 'react-native';

import { Scroll } from '../../../components/base/Scroll';
import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Price } from '../../../components/base/Price';
import { Touch } from '../../../components/base/Touch';
import { Card } from '../../../components/cards/Card';
import { width } from '../../../components/kit/sizes';
import { color, corner, room } from '../../../components/kit/theme';
import { useNavigator } from '../../../core/screen/contexts';
import { goodsTarget, type GoodsListItem } from '../../../mall/shared/goodsListItem';

/** Goods like this one, in one row. */
export function Recommendations({ goods }: { goods: readonly GoodsListItem[] }) {
  const navigator = useNavigator();
  // No goods, no card: otherwise the heading would stand over an empty row.
  if (goods.length === 0) return null;
  // goodsIsFlash comes after the spread, so it is false whatever goodsTarget may give.
  return (
    <Card flush title="为你推荐">
      <Scroll horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {goods.map((one) => (
          <Touch
            key={one.id}
            style={styles.goods}
            onPress={() => navigator.push('NewGoodsDetail', { ...goodsTarget(one), goodsIsFlash: false })}
          >
            <Picture source={one.picture} style={styles.cover} />
            <AppText size="note" numberOfLines={2} style={styles.name}>
              {one.name}
            </AppText>
            <Price amount={one.price} size="s" tone="accentText" />
          </Touch>
        ))}
      </Scroll>
    </Card>
  );
}

// The next one looks in at the edge, which tells that there are more.
const size = Math.round((width - 4 * room.l) / 3.3);

/**
 * With a screen of 375 and a room.l of 16, size is (375 - 64) / 3.3, rounded to 94. The name has a
 * fixed height, so prices line up whether a name takes one line or two.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: room.l, paddingBottom: room.l, gap: room.m },
  goods: { width: size },
  cover: { width: size, height: size, borderRadius: corner.inner, backgroundColor: color.fill },
  name: { height: 36, marginTop: room.s, marginBottom: room.xs },
});
