import { StyleSheet, View } from 'react-native';

import { useNavigator } from '../../core/screen/contexts';
import type { Id } from '../../core/util/read';
import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { pictures } from '../kit/pictures';
import { fitPx } from '../kit/sizes';
import { color } from '../kit/theme';

type Props = {
  /** The product's id. */
  id: Id;
  num?: number;
  /** The share of good comments, as the server words it. */
  goodRate?: string | number;
};

/** The heading of a product's comments. */
export function GoodsCommentSummary({ id, num = 0, goodRate = 0 }: Props) {
  const navigator = useNavigator();
  return (
    <View style={styles.summary}>
      <View style={styles.heading}>
        <Picture source={pictures.titleRed} style={styles.bar} />
        <AppText style={styles.title}>{` ${num === 0 ? ' 暂无' : ' 商品'}评价(${num})`}</AppText>
        <AppText style={styles.rate}>{`好评度 ${goodRate}`}</AppText>
      </View>
      {num > 2 ? (
        <Touch style={styles.all} onPress={() => navigator.push('CommentListPage', { id })}>
          <AppText style={styles.allText}>查看全部评价</AppText>
        </Touch>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { padding: fitPx(24), backgroundColor: color.card },
  heading: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 3, height: 14 },
  title: { flex: 1, fontSize: 15, fontWeight: '600', color: color.text },
  rate: { fontSize: 13, color: color.hint },
  all: {
    alignSelf: 'center',
    marginTop: fitPx(24),
    paddingHorizontal: 20,
    height: 30,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: color.accentText,
    justifyContent: 'center',
  },
  allText: { fontSize: 13, color: color.accentText },
});
