import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { WorkTouch, type WorkTouchProps } from '../../components/base/WorkTouch';

type Props = { isFollowed: boolean; onPress: WorkTouchProps['onPress'] };

export function FollowButton({ isFollowed, onPress }: Props) {
  const tone = isFollowed ? 'hint' : 'accentText';
  return (
    <WorkTouch hitSlop={10} style={styles.button} onPress={onPress}>
      <Icon name={isFollowed ? 'check' : 'plus'} size={14} tone={tone} />
      <AppText size="note" bold={!isFollowed} tone={tone}>
        {isFollowed ? '已关注' : '关注'}
      </AppText>
    </WorkTouch>
  );
}

const styles = StyleSheet.create({ button: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 2 } });
