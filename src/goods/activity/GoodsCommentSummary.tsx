import { StyleSheet } from 'react-native';

import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { useNavigator } from '../../core/screen/contexts';
import type { Id } from '../../core/util/read';

type Props = {
  /** The product's id. */
  id: Id;
  num?: number;
  /** The share of good comments, as the server words it. */
  goodRate?: string | number;
};

/** What others say of a product: how many, how content, and the way to read them. */
export function GoodsCommentSummary({ id, num = 0, goodRate = 0 }: Props) {
  const navigator = useNavigator();
  return (
    <Card
      title={`${num === 0 ? '暂无' : '商品'}评价(${num})`}
      more={`好评度 ${goodRate}`}
      style={num > 2 ? null : styles.headOnly}
    >
      {num > 2 ? (
        <PrimaryButton
          small
          kind="second"
          title="查看全部评价"
          style={styles.all}
          onPress={() => navigator.push('CommentListPage', { id })}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({ headOnly: { paddingBottom: 4 }, all: { alignSelf: 'center' } });
