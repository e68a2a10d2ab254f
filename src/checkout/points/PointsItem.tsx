import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { room } from '../../components/kit/theme';
import { ItemRow } from '../../components/orders/ItemRow';
import { coinName } from './pointsGoods';

type Props = { picture: string; name: string; spec: string; price: number; number?: string };

/** What is had for coins. */
export const PointsItem = ({ picture, name, spec, price, number }: Props) => (
  <View style={styles.item}>
    <ItemRow
      picture={picture}
      name={name}
      spec={`规格：${spec}`}
      price={<AppText size="body" bold>{`${coinName}：${price}`}</AppText>}
      number={number}
    />
  </View>
);

const styles = StyleSheet.create({ item: { padding: room.l } });
