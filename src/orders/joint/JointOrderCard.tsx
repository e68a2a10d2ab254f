/*
 * Draws one joint order as a card: a pressable part with the picture, name and price, and a line
 * of buttons below it. It knows nothing of order states; the lists translate theirs into isOpen,
 * stamp and children, and so decide on tone and actions. The buttons lie outside the pressable
 * part, so pressing one does not open the goods as well.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Price } from '../../components/base/Price';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { corner, room } from '../../components/kit/theme';

/**
 * The picture is the number that require gives for a bundled image. The name is its accessibility
 * label, as the image says nothing to a screen reader.
 */
export type Stamp = { picture: number; name: string };

type Props = {
  picture: string;
  name: string;
  /** What the price is compared with. */
  note?: string;
  /** Before the price. */
  label: string;
  price: string;
  /** It can still be bought at that price. */
  isOpen?: boolean;
  /** How it ended. */
  stamp?: Stamp;
  onPress: () => void;
  /** Small `PrimaryButton`s, the most wanted last. */
  children: ReactNode;
};

/** A group buy or a bargain of the member's. */
export function JointOrderCard({ picture, name, note, label, price, isOpen = false, stamp, onPress, children }: Props) {
  return (
    <Card>
      <Touch style={styles.goods} onPress={onPress}>
        <Picture source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <AppText size="body" numberOfLines={2} style={stamp ? styles.besideStamp : null}>
            {name}
          </AppText>
          {note ? (
            <AppText size="note" tone="hint">
              {note}
            </AppText>
          ) : null}
          <View style={styles.price}>
            <AppText size="note" tone="soft">
              {label}
            </AppText>
            <Price amount={price} tone={isOpen ? 'price' : 'text'} />
          </View>
        </View>
        {stamp ? <Picture source={stamp.picture} accessibilityLabel={stamp.name} style={styles.stamp} /> : null}
      </Touch>
      <View style={styles.buttons}>{children}</View>
    </Card>
  );
}

/**
 * The stamp lies over the corner, out of the layout, and is shifted outwards by room.m. Being 60
 * wide, it would cover the end of a long name, which is why the name gets 52 points of padding
 * beside it. The auto margin pushes the price to the bottom of the text column.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', gap: room.m },
  picture: { width: 88, height: 88, borderRadius: corner.inner },
  texts: { flex: 1, gap: 2 },
  besideStamp: { paddingRight: 52 },
  price: { marginTop: 'auto', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: room.xs },
  stamp: { position: 'absolute', top: -room.m, right: -room.m, width: 60, height: 60 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: room.s, marginTop: room.m },
});
