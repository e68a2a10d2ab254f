/*
 * Stacks the price handed in as children, the name, an optional line of information and the
 * supplier into the block that says what is sold.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { Tag } from '../../../components/base/Tag';
import { color, room } from '../../../components/kit/theme';
import type { GoodsDetail } from '../goodsRecord';

type Props = {
  /**
   * Only these three fields are needed, so a page need not have a whole GoodsDetail to show a
   * title.
   */
  goods: Pick<GoodsDetail, 'goodName' | 'goodsInfo' | 'goodSupplier'>;
  /** The price, above the name. */
  children?: ReactNode;
};

/** What is sold, right below its pictures. */
export function GoodsTitle({ goods, children }: Props) {
  // The information is left out when empty, or the block's gap would be spent on a blank line.
  return (
    <View style={styles.block}>
      {children}
      <AppText size="title">{goods.goodName}</AppText>
      {goods.goodsInfo ? (
        <AppText size="body" tone="soft">
          {goods.goodsInfo}
        </AppText>
      ) : null}
      <Tag look="grey">{`供应商：${goods.goodSupplier}`}</Tag>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: room.m, padding: room.l, gap: room.s, backgroundColor: color.card },
});
