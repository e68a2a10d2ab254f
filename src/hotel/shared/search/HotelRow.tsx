import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Picture } from '../../../components/base/Picture';
import { Price } from '../../../components/base/Price';
import { Tag, Tags, type TagLook } from '../../../components/base/Tag';
import { Touch } from '../../../components/base/Touch';
import { Card } from '../../../components/cards/Card';
import { fill } from '../../../components/kit/fill';
import { color, corner, room } from '../../../components/kit/theme';

type Props = {
  picture: string;
  /** Across the foot of the picture. */
  band?: string;
  name: string;
  /** Below it: what its neighbours call it. */
  otherName?: string;
  /** Behind the name, smaller: the class of the hotel. */
  kind?: string;
  /** Absent where only satisfaction is told. */
  score?: number;
  satisfaction?: string;
  /** Where it is: distance, district or street. */
  place: string;
  tags?: readonly string[];
  isSellOut?: boolean;
  onPress: () => void;
  /** The lower right corner: a `Price`, mostly. */
  price: ReactNode;
  /** Below all this, such as rooms by the hour. */
  children?: ReactNode;
};

/** What lowers the risk is green, what lowers the price orange; the rest are plain facts. */
const lookOf = (tag: string): TagLook =>
  /取消|可退/.test(tag) ? 'green' : /特价|优惠|抢购|专享|[减折惠]/.test(tag) ? 'orange' : 'grey';

/** A hotel in a list. One without rooms lies under a veil, but still answers. */
export function HotelRow({
  picture,
  band,
  name,
  otherName,
  kind,
  place,
  tags = [],
  isSellOut = false,
  onPress,
  price,
  children,
  ...rating
}: Props) {
  return (
    <Card flush>
      <Touch activeOpacity={0.9} style={styles.row} onPress={onPress}>
        <View>
          <Picture source={picture} style={styles.picture} />
          {band ? (
            <AppText size="mini" tone="white" numberOfLines={1} style={styles.band}>
              {band}
            </AppText>
          ) : null}
        </View>
        <View style={styles.texts}>
          <AppText size="body" bold numberOfLines={2}>
            {name}
            {kind ? <AppText size="note" tone="hint" style={styles.kind}>{`  ${unbroken(kind)}`}</AppText> : null}
          </AppText>
          {otherName ? (
            <AppText size="note" tone="hint" numberOfLines={1}>
              {otherName}
            </AppText>
          ) : null}
          <Rating {...rating} />
          <AppText size="note" tone="hint" numberOfLines={1}>
            {place}
          </AppText>
          <View style={styles.tags}>
            <TagPills tags={tags} />
          </View>
          <View style={styles.price}>{price}</View>
        </View>
        {isSellOut ? <SoldOutCover /> : null}
      </Touch>
      {children}
    </Card>
  );
}

/** Short Chinese words would otherwise break anywhere. */
export const unbroken = (words: string) => [...words].join('\u2060');

export function Rating({ score, satisfaction }: Pick<Props, 'score' | 'satisfaction'>) {
  return (
    <AppText size="note" tone="hint" numberOfLines={1}>
      {score ? <AppText tone="accentText" bold>{`${score}分`}</AppText> : score === 0 ? '暂无评分' : null}
      {score !== 0 && satisfaction ? `${score ? '  ' : ''}${satisfaction}满意度` : null}
    </AppText>
  );
}

/** Short words about a hotel or room. */
export function TagPills({ tags }: { tags: readonly string[] }) {
  return (
    <Tags>
      {tags.map((tag) => (
        <Tag key={tag} look={lookOf(tag)}>
          {tag}
        </Tag>
      ))}
    </Tags>
  );
}

function SoldOutCover() {
  return (
    <View style={[fill, styles.cover]}>
      <Picture source={require('../../../resource/imgs/hotel/soldOut.png') as number} style={styles.stamp} />
    </View>
  );
}

export const FromPrice = ({ amount }: { amount: string }) => <Price amount={amount} unit="起" />;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m, padding: room.l },
  picture: { width: 108, height: 132, borderRadius: corner.inner, backgroundColor: color.fill },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    textAlign: 'center',
    paddingVertical: 2,
    borderBottomLeftRadius: corner.inner,
    borderBottomRightRadius: corner.inner,
    backgroundColor: color.overPicture,
  },
  texts: { flex: 1, gap: 2 },
  kind: { fontWeight: '400' },
  tags: { marginTop: room.xs },
  price: { marginTop: 'auto', alignItems: 'flex-end' },
  // The hotel below stays readable.
  cover: { backgroundColor: `${color.white}A3`, justifyContent: 'center', paddingLeft: room.l + 12 },
  stamp: { width: 84, height: 84 },
});
