import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { color, room } from '../../components/kit/theme';
import type { ExpertPosts } from './ExpertPosts';
import { LikeButton } from '../shared/LikeButton';
import { PostKind, type ExpertPost } from './post';
import { ArticleBody, GoodsBody, LineBody } from './PostBodies';
import { PostHead } from './PostHead';
import { AppText } from '../../components/base/AppText';

type Props = {
  post: ExpertPost;
  posts: ExpertPosts;
  /** On the author's own page their picture leads nowhere, and one follows them in its header. */
  atHome?: boolean;
};

const bodies: Record<number, typeof LineBody> = {
  [PostKind.line]: LineBody,
  [PostKind.goods]: GoodsBody,
  [PostKind.article]: ArticleBody,
};

/** One post of an expert, in the feed and on their page. */
export const PostRow = observer(function PostRow({ post, posts, atHome = false }: Props) {
  const Body = bodies[post.kind];
  return (
    <View style={styles.post}>
      <PostHead
        post={post}
        onAuthor={atHome ? undefined : () => posts.openAuthor(post)}
        onFollow={atHome || post.leaderId <= 0 ? undefined : () => posts.follow(post)}
      />
      {Body ? (
        <>
          <Body post={post} onPress={() => posts.open(post)} />
          <View style={styles.foot}>
            <AppText size="note" tone="soft" numberOfLines={1} style={styles.place}>
              {post.place}
            </AppText>
            <LikeButton {...post} onPress={() => posts.like(post)} />
          </View>
        </>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  post: { paddingHorizontal: room.l, paddingTop: room.l, backgroundColor: color.card },
  foot: { height: 44, flexDirection: 'row', alignItems: 'center', gap: room.m },
  place: { flex: 1 },
});
