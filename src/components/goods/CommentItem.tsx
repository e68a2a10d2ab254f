import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { fitPx } from '../kit/sizes';
import { color } from '../kit/theme';
import { PictureViewer } from '../pictures/PictureViewer';
import { StarRating } from './StarRating';

export type GoodsComment = {
  litpic?: string;
  nickname?: string;
  goods_score?: number;
  comment?: string;
  imgs?: readonly string[];
  goods_spec?: string;
};

/** What one buyer says about a product. */
export function CommentItem({ data }: { data: GoodsComment }) {
  const { litpic, nickname, goods_score, comment, imgs = [], goods_spec } = data;
  const [isShow, setShow] = useState(false);
  return (
    <View style={styles.item}>
      <View style={styles.buyer}>
        <Picture source={litpic} style={styles.avatar} />
        <View style={styles.name}>
          <AppText style={styles.nickname}>{nickname}</AppText>
          <StarRating index={goods_score} maxCount={5} />
        </View>
      </View>
      <AppText style={styles.comment}>{comment}</AppText>
      {imgs.length > 0 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {imgs.map((picture, index) => (
            <Touch key={index} accessibilityLabel="查看图片" onPress={() => setShow(true)}>
              <Picture source={picture} style={styles.thumbnail} />
            </Touch>
          ))}
        </ScrollView>
      ) : null}
      {goods_spec ? <AppText style={styles.spec}>{goods_spec}</AppText> : null}
      <PictureViewer pictures={imgs} visible={isShow} onClose={() => setShow(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { padding: fitPx(24), backgroundColor: color.card },
  buyer: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: fitPx(54), height: fitPx(54), borderRadius: fitPx(27) },
  name: { marginLeft: 8, gap: 3 },
  nickname: { fontSize: 13, color: color.text },
  comment: { marginTop: 8, fontSize: 14, lineHeight: 21, color: color.text },
  strip: { marginTop: 10, gap: fitPx(10) },
  thumbnail: { width: fitPx(180), height: fitPx(180), borderRadius: 4 },
  spec: { marginTop: 8, fontSize: 12, color: color.hint },
});
