import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Picture } from '../../components/base/Picture';
import { Tag } from '../../components/base/Tag';
import { TouchIf } from '../../components/base/Touch';
import type { WorkTouchProps } from '../../components/base/WorkTouch';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { FollowButton } from './FollowButton';
import type { ExpertPost } from './post';

type Props = { post: ExpertPost; onAuthor?: () => void; onFollow?: WorkTouchProps['onPress'] };

/** Who wrote it, and when. */
export function PostHead({ post, onAuthor, onFollow }: Props) {
  const { name, avatar, badges, isMan, age, isFollowed } = post;
  return (
    <View style={styles.head}>
      <TouchIf accessibilityLabel={name} onPress={onAuthor}>
        <Avatar source={avatar} size={48} />
        <Picture source={pictures.levelIcon} style={styles.level} />
      </TouchIf>
      <View style={styles.words}>
        <View style={styles.line}>
          <AppText size="body" bold numberOfLines={1} style={styles.name}>
            {name}
          </AppText>
          {badges.map((badge) => (
            <Picture key={badge} source={badge} placeholder={null} contentFit="contain" style={styles.badge} />
          ))}
        </View>
        <View style={styles.line}>
          <Picture source={isMan ? pictures.manIcon : pictures.womanIcon} style={styles.sex} />
          <Tag look="gold">VIP</Tag>
        </View>
      </View>
      <View style={styles.aside}>
        <AppText size="mini" tone="hint">
          {age}
        </AppText>
        {onFollow ? <FollowButton isFollowed={isFollowed} onPress={onFollow} /> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: room.m, flexDirection: 'row', alignItems: 'center', gap: room.m },
  level: { position: 'absolute', right: 0, bottom: 0, width: 13, height: 13 },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  badge: { width: 40, height: 27, marginVertical: -3 },
  sex: { width: 15, height: 15 },
  aside: { alignItems: 'flex-end' },
});
