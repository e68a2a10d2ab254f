import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { Collage } from './Collage';
import type { ExpertPost } from './post';
import { Thumbnails } from './Thumbnails';

type Props = { post: ExpertPost; onPress: () => void };

/** Its title and pictures, or without pictures the beginning of its text. */
export function ArticleBody({ post: { title, text, pictures }, onPress }: Props) {
  return (
    <Touch style={styles.body} onPress={onPress}>
      {pictures.length > 0 ? (
        <>
          <AppText size="body" bold numberOfLines={1}>
            {title}
          </AppText>
          <Thumbnails pictures={pictures} />
        </>
      ) : (
        <>
          <AppText size="body" numberOfLines={2}>
            {text}
          </AppText>
          {text ? (
            <AppText size="note" tone="accentText" style={styles.whole}>
              全文
            </AppText>
          ) : null}
        </>
      )}
    </Touch>
  );
}

/** A tour that the expert leads. */
export function LineBody({ post: { title, price, covers }, onPress }: Props) {
  return (
    <Touch style={styles.body} onPress={onPress}>
      <AppText size="body" bold>
        {title}
      </AppText>
      <Price amount={price} size="m" />
      <Collage covers={covers} />
    </Touch>
  );
}

export function GoodsBody({ post: { title, text, covers, price, oldPrice }, onPress }: Props) {
  return (
    <Touch onPress={onPress}>
      <AppText size="body" bold numberOfLines={1}>
        {text}
      </AppText>
      <AppText size="note" tone="soft" numberOfLines={2} style={styles.name}>
        {title}
      </AppText>
      <Picture source={covers[0]} style={styles.cover} />
      <View style={styles.buy}>
        <AppText size="note" tone="onBuy" bold style={styles.action}>
          立即购买
        </AppText>
        <AppText size="note" tone="onBuy" numberOfLines={1} style={styles.now}>{`现价:${price}`}</AppText>
        <AppText size="note" tone="onBuy" numberOfLines={1} style={styles.was}>{`原价:${oldPrice}`}</AppText>
        <Icon name="chevron-right" size={16} tone="onBuy" />
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  body: { gap: room.s },
  whole: { alignSelf: 'flex-end' },
  name: { marginTop: 2, marginBottom: room.s },
  cover: { width: '100%', aspectRatio: 690 / 448, borderTopLeftRadius: corner.inner, borderTopRightRadius: corner.inner },
  buy: {
    height: 40,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.s,
    borderBottomLeftRadius: corner.inner,
    borderBottomRightRadius: corner.inner,
    backgroundColor: color.buy,
  },
  action: { flexShrink: 0 },
  now: { flexShrink: 0, marginLeft: 'auto' },
  was: { flexShrink: 1, textDecorationLine: 'line-through' },
});
