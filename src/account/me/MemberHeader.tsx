import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { pictures } from '../../components/kit/pictures';
import { width } from '../../components/kit/sizes';
import { color, gradients, room, type } from '../../components/kit/theme';
import type { PersonalCenterModel } from './PersonalCenterModel';

export const headerColor = color.member;

/** Who is using the app, on the dark ground that belongs to the member card. */
export const MemberHeader = observer(function MemberHeader({ model }: { model: PersonalCenterModel }) {
  return (
    <View style={styles.header}>
      <Picture source={require('../../resource/imgs/userCenter/header.png') as number} style={fill} />
      <LinearGradient colors={[headerColor, `${headerColor}00`]} style={styles.shade} />
      {model.isLogin ? <Member model={model} /> : <Visitor onPress={model.logIn} />}
    </View>
  );
});

const Member = observer(function Member({ model }: { model: PersonalCenterModel }) {
  const { member } = model;
  const holdsCard = member?.holdsCard ?? false;
  return (
    <Touch style={styles.row} onPress={() => model.open({ id: 'memberInfo' })}>
      <Picture
        source={model.avatar}
        placeholder={pictures.defaultAvatar}
        style={[styles.avatar, { borderColor: holdsCard ? color.gold : color.white }]}
      />
      <View style={styles.names}>
        <AppText numberOfLines={1} style={styles.name}>
          {model.nickName}
        </AppText>
        {member?.levelText ? (
          <LevelChip text={member.levelText} holdsCard={holdsCard} />
        ) : member ? null : (
          <View style={styles.chip} />
        )}
      </View>
      <View style={styles.profile}>
        <AppText style={styles.profileText}>查看资料</AppText>
        <Icon name="chevron-right" size={14} tone="gold" />
      </View>
    </Touch>
  );
});

/** Gold for those who hold a card. */
function LevelChip({ text, holdsCard }: { text: string; holdsCard: boolean }) {
  return (
    <LinearGradient
      colors={holdsCard ? gradients.gold : [color.goldTint, color.goldTint]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.chip}
    >
      {holdsCard ? <Icon name="crown" size={13} tone="onGold" filled /> : null}
      <AppText
        numberOfLines={1}
        style={[styles.chipText, { color: holdsCard ? color.onGold : color.white }]}
      >{` ${text}`}</AppText>
    </LinearGradient>
  );
}

function Visitor({ onPress }: { onPress: () => void }) {
  return (
    <Touch style={styles.row} onPress={onPress}>
      <Picture source={pictures.defaultAvatar} style={[styles.avatar, { borderColor: color.white }]} />
      <AppText style={styles.logIn}>登录</AppText>
      <Icon name="chevron-right" size={18} tone="white" />
    </Touch>
  );
}

const avatarSize = width * 0.133;

const styles = StyleSheet.create({
  // The figures lie over its lower edge.
  header: { height: 146, paddingTop: 14, backgroundColor: headerColor },
  /** The picture begins in the colour of the bar. */
  shade: { position: 'absolute', top: 0, left: 0, right: 0, height: 48 },
  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingLeft: room.l },
  avatar: {
    width: avatarSize,
    height: avatarSize,
    borderRadius: avatarSize / 2,
    borderWidth: 2,
    overflow: 'hidden',
  },
  names: { flex: 1, alignItems: 'flex-start', marginLeft: 12 },
  name: { maxWidth: width / 2, ...type.title, color: color.white },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 20,
    marginTop: 5,
    paddingLeft: 6,
    paddingRight: 10,
    borderRadius: 10,
    overflow: 'hidden',
  },
  chipText: { ...type.mini, fontWeight: '500' },
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 30,
    paddingRight: room.l,
  },
  profileText: { ...type.note, color: color.gold },
  logIn: { marginLeft: 12, marginRight: 4, ...type.figure, color: color.white },
});
