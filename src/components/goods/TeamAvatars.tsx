import { StyleSheet, View } from 'react-native';

import { Avatar } from '../base/Avatar';
import { Picture } from '../base/Picture';
import { pictures } from '../kit/pictures';
import { room } from '../kit/theme';

export type TeamMember = { avatar: string; isLeader: boolean };

/** Those who buy together, three a line; the one who began has a badge. */
export function TeamAvatars({ team }: { team: readonly TeamMember[] }) {
  return (
    <View style={styles.team}>
      {team.map(({ avatar, isLeader }, index) => (
        <View key={index} style={styles.person}>
          <Avatar source={avatar} size={56} />
          {isLeader ? <Picture source={pictures.RegimentalCommander} contentFit="contain" style={styles.badge} /> : null}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  team: {
    width: 3 * 56 + 2 * room.xl,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    gap: room.xl,
    rowGap: room.l,
  },
  person: { alignItems: 'center' },
  badge: { position: 'absolute', bottom: -6, width: 44, height: 16 },
});
