import { StyleSheet, View } from 'react-native';

import { Price } from '../../components/base/Price';
import { Tag } from '../../components/base/Tag';

type Props = { amount: string | number; size?: 'm' | 'l' };

/** What a member pays for a tour, at least. */
export function MemberPrice({ amount, size }: Props) {
  return (
    <View style={styles.row}>
      <View>
        <Tag>会员价</Tag>
      </View>
      <Price amount={amount} size={size} unit="/人起" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});
