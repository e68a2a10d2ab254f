import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Price } from '../../components/base/Price';
import { Tag } from '../../components/base/Tag';

type Props = { name?: string; price: string; vipPrice: string };

/** What everybody pays for a night, and what members do. */
export const NightPrice = ({ name = '每晚', price, vipPrice }: Props) => (
  <View style={styles.prices}>
    <View style={styles.night}>
      <AppText size="mini" tone="soft">
        {name}
      </AppText>
      <Price amount={price} />
    </View>
    <Tag>{`会员价 ¥${vipPrice}`}</Tag>
  </View>
);

const styles = StyleSheet.create({
  prices: { alignItems: 'flex-end' },
  night: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
});
