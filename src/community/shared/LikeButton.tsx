import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { WorkTouch, type WorkTouchProps } from '../../components/base/WorkTouch';
import { room } from '../../components/kit/theme';

type Props = { isLiked: boolean; likes: number; onPress: WorkTouchProps['onPress'] };

export function LikeButton({ isLiked, likes, onPress }: Props) {
  const tone = isLiked ? 'accentText' : 'soft';
  return (
    <WorkTouch accessibilityLabel={`${isLiked ? '已赞' : '点赞'} ${likes}`} hitSlop={12} style={styles.button} onPress={onPress}>
      <Icon name="thumbs-up" size={18} tone={tone} filled={isLiked} />
      <AppText size="note" tone={tone}>
        {likes}
      </AppText>
    </WorkTouch>
  );
}

const styles = StyleSheet.create({ button: { height: 44, flexDirection: 'row', alignItems: 'center', gap: room.xs } });
