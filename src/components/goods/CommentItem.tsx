import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppText } from '../base/AppText';
import { Avatar } from '../base/Avatar';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { corner, room } from '../kit/theme';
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
        <Avatar source={litpic} size={36} />
        <View style={styles.name}>
          <AppText size="body" numberOfLines={1}>
            {nickname}
          </AppText>
          <StarRating index={goods_score} />
        </View>
      </View>
      <AppText size="body">{comment}</AppText>
      {imgs.length > 0 ? (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {imgs.map((picture, index) => (
            <Touch key={index} accessibilityLabel="查看图片" onPress={() => setShow(true)}>
              <Picture source={picture} style={styles.thumbnail} />
            </Touch>
          ))}
        </ScrollView>
      ) : null}
      {goods_spec ? (
        <AppText size="note" tone="hint">
          {goods_spec}
        </AppText>
      ) : null}
      <PictureViewer pictures={imgs} visible={isShow} onClose={() => setShow(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { padding: room.l, gap: room.s },
  buyer: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  name: { flex: 1, gap: 2 },
  strip: { gap: room.s },
  thumbnail: { width: 88, height: 88, borderRadius: corner.inner },
});
