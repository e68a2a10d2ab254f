/*
 * Draws one buyer's comment: who wrote it, the stars, the text, a strip of thumbnails and what was
 * bought. The only state is whether the full picture viewer is open; the rest comes from the
 * comment passed in.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { corner, room } from '../../components/kit/theme';
import { PictureViewer } from '../../components/pictures/PictureViewer';
import { StarRating } from './StarRating';

/**
 * The fields are plain display values. An empty pictures list or an empty spec is allowed and
 * simply leaves that part out.
 */
export type GoodsComment = {
  avatar: string;
  name: string;
  score: number;
  text: string;
  pictures: readonly string[];
  /** What was bought. */
  spec: string;
};

/** What one buyer says about a product. */
export function CommentItem({ comment }: { comment: GoodsComment }) {
  const { avatar, name, score, text, pictures, spec } = comment;
  // Each item has its own flag, so opening the pictures of one comment leaves the other items
  // alone. A tap on a thumbnail sets it, and the viewer's onClose clears it.
  const [isShow, setShow] = useState(false);
  return (
    <View style={styles.item}>
      <View style={styles.buyer}>
        <Avatar source={avatar} size={36} />
        <View style={styles.name}>
          <AppText size="body" numberOfLines={1}>
            {name}
          </AppText>
          <StarRating index={score} />
        </View>
      </View>
      <AppText size="body">{text}</AppText>
      {pictures.length > 0 ? (
        <Scroll horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
          {pictures.map((picture, index) => (
            <Touch key={index} accessibilityLabel={`查看第${index + 1}张图片`} onPress={() => setShow(true)}>
              <Picture source={picture} style={styles.thumbnail} />
            </Touch>
          ))}
        </Scroll>
      ) : null}
      {spec ? (
        <AppText size="note" tone="hint">
          {spec}
        </AppText>
      ) : null}
      <PictureViewer pictures={pictures} visible={isShow} onClose={() => setShow(false)} />
    </View>
  );
}

/**
 * The column gap applies between parts that are really there, so a comment without pictures or
 * spec shows no empty space for them. The name column takes the width beside the avatar, which
 * lets a long name be cut to one line.
 */
const styles = StyleSheet.create({
  item: { padding: room.l, gap: room.s },
  buyer: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  name: { flex: 1, gap: 2 },
  strip: { gap: room.s },
  thumbnail: { width: 88, height: 88, borderRadius: corner.inner },
});
