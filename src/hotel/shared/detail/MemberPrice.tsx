import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Price } from '../../../components/base/Price';

type Props = {
  price: string;
  /** False for a price that everybody pays, which has no name. */
  isMember?: boolean;
  /** What everybody else pays. */
  was?: string;
  unit?: string;
  /** What the price is called. */
  name?: string;
};

export function MemberPrice({ isMember = true, price, was, unit, name = '会员价' }: Props) {
  return (
    <View style={styles.price}>
      {isMember ? (
        <AppText size="mini" tone="accentText">
          {name}
        </AppText>
      ) : null}
      <Price amount={price} was={was} unit={unit} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Where both do not fit in a line, the label stands above.
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
});
