import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Icon } from '../../components/base/Icon';
import { color, corner, room } from '../../components/kit/theme';
import { PictureViewer } from '../../components/pictures/PictureViewer';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { LikeButton } from '../shared/LikeButton';
import { PostDetailModel, type HandBack } from './PostDetailModel';
import { Thumbnails } from './Thumbnails';

export const PostDetailScreen = defineScreen({
  params: { id: param.text(), renderRefresh: param.callback<HandBack>(), indexList: param.number() },
  model: (context, params) => new PostDetailModel(context, params),
  view: ({ model }) => (
    <LoadFrame loader={model.detail} title="详情" backgroundColor={color.card}>
      {(post) => (
        <Scroll contentContainerStyle={styles.page}>
          <View style={styles.author}>
            <Avatar source={post.avatar} size={40} />
            <AppText size="body" bold numberOfLines={1}>
              {post.name}
            </AppText>
          </View>
          <AppText size="body" selectable style={styles.text}>
            {post.text}
          </AppText>
          <Thumbnails pictures={post.pictures} onPress={model.show} />
          <View style={styles.foot}>
            <AppText size="note" tone="soft" style={styles.place}>
              {post.place}
            </AppText>
            <LikeButton {...post} onPress={() => model.like(post)} />
          </View>
          {post.likers.length > 0 ? (
            <View style={styles.likers}>
              <Icon name="heart" size={16} tone="accent" />
              {post.likers.map((liker, index) => (
                <Avatar key={index} source={liker} size={28} />
              ))}
            </View>
          ) : null}
          <PictureViewer visible={model.shown !== undefined} pictures={post.pictures} index={model.shown} onClose={model.hide} />
        </Scroll>
      )}
    </LoadFrame>
  ),
});

const styles = StyleSheet.create({
  page: { padding: room.l, paddingBottom: room.xxl },
  author: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  text: { marginVertical: room.m },
  foot: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  place: { flex: 1 },
  likers: {
    padding: room.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: room.s,
    borderRadius: corner.inner,
    backgroundColor: color.fill,
  },
});
