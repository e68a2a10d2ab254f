import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Price } from '../base/Price';
import { Tags } from '../base/Tag';
import { Touch } from '../base/Touch';
import { width } from '../kit/sizes';
import { color, corner, room } from '../kit/theme';

type Amount = string | number;

type Props = {
  picture: string | undefined;
  name: string;
  amount: Amount | undefined;
  /** Whose price it is. */
  amountName?: string;
  was?: Amount;
  wasName?: string;
  /** `Tag`s; the line keeps its place without any, so that neighbours stay level. */
  tags?: ReactNode;
  onPress: () => void;
};

/** Between two tiles, and between them and the screen's edge. */
export const tileGap = room.s;
export const tileWidth = (width - room.m * 2 - tileGap) / 2;

/** A goods in two columns. It is as high before its picture has come as it is afterwards. */
export function GoodsTile({ picture, name, amount, amountName, was, wasName = '', tags, onPress }: Props) {
  return (
    <Touch activeOpacity={0.9} style={styles.tile} onPress={onPress}>
      <Picture source={picture} style={styles.picture} />
      <View style={styles.texts}>
        <AppText size="body" numberOfLines={2} style={styles.name}>
          {name}
        </AppText>
        {tags === undefined ? null : <Tags>{tags}</Tags>}
        <View>
          <Price amount={amount} name={amountName} style={styles.price} />
          {was === undefined ? null : (
            <AppText size="note" tone="hint" numberOfLines={1} style={styles.was}>
              {was === '' ? '' : `${wasName}¥${was}`}
            </AppText>
          )}
        </View>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  tile: { width: tileWidth, borderRadius: corner.card, overflow: 'hidden', backgroundColor: color.card },
  picture: { width: tileWidth, height: tileWidth },
  texts: { padding: room.s, paddingBottom: room.m, gap: 6 },
  name: { height: 44 },
  // The name of a long price goes above it.
  price: { flexWrap: 'wrap', rowGap: 0 },
  was: { height: 18, textDecorationLine: 'line-through' },
});
