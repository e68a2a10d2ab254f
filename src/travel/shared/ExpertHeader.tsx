import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Picture } from '../../components/base/Picture';
import { Tag, Tags } from '../../components/base/Tag';
import { Gallery } from '../../components/detail/Gallery';
import { pictures } from '../../components/kit/pictures';
import { color, room } from '../../components/kit/theme';
import { FailedPart } from '../../components/states/FailedPart';
import type { Loader } from '../../core/screen/Loader';

export type ExpertProfile = {
  pictures: string[];
  avatar: string;
  name: string;
  /** 1 woman, 3 not told, anything else man */
  sex: number;
  tags: string[];
  story: string;
};

const woman = 1;
const notTold = 3;
const ratio = 0.66;

type Props = { profile: Loader<ExpertProfile>; action?: ReactNode };

/** An expert's pictures, and over them who it is; `action` stands at the end of that. The room is there from the beginning. */
export const ExpertHeader = observer(function ExpertHeader({ profile, action }: Props) {
  const expert = profile.value;
  if (!expert) {
    return (
      <Gallery pictures={[]} ratio={ratio}>
        <FailedPart part={profile} name="达人信息" />
      </Gallery>
    );
  }
  const { sex } = expert;
  return (
    <Gallery pictures={expert.pictures} ratio={ratio} autoplay={4000}>
      <View style={styles.person}>
        <Avatar source={expert.avatar} size={64} member />
        <View style={styles.words}>
          <View style={styles.name}>
            <AppText size="title" tone="white" numberOfLines={1}>
              {expert.name}
            </AppText>
            {sex === notTold ? null : (
              <Picture source={sex === woman ? pictures.womanIcon : pictures.manIcon} style={styles.sex} />
            )}
          </View>
          <Tags>
            {expert.tags.map((tag, index) => (
              <Tag key={index} look="amber">
                {tag}
              </Tag>
            ))}
          </Tags>
          <View style={styles.name}>
            <Tag look="gold">VIP</Tag>
            <AppText size="mini" tone="white">
              经验值:50
            </AppText>
          </View>
        </View>
        {action}
      </View>
      <View style={styles.story}>
        <AppText size="note" tone="white" numberOfLines={2}>
          {expert.story}
        </AppText>
      </View>
    </Gallery>
  );
});

const styles = StyleSheet.create({
  person: {
    padding: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: room.m,
    backgroundColor: color.overPicture,
  },
  words: { flex: 1, gap: room.xs },
  name: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  sex: { width: 16, height: 16 },
  story: { paddingHorizontal: room.m, paddingBottom: room.m, backgroundColor: color.overPicture },
});
