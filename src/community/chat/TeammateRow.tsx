import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Badge } from '../../components/base/Badge';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { CheckMark } from '../../components/forms/CheckMark';
import { room } from '../../components/kit/theme';
import { CopyButton } from '../../components/orders/CopyButton';
import type { Teammate, TeamModel } from './TeamModel';

/** Somebody of the team; a tap picks them. */
export const TeammateRow = observer(function TeammateRow({ teammate, model }: { teammate: Teammate; model: TeamModel }) {
  const { mid, showName, avatar, label, mobile, wholeMobile, time, unread } = teammate;
  return (
    <Card bare style={styles.row}>
      <Touch
        accessibilityRole="checkbox"
        aria-checked={model.picked.includes(mid)}
        style={styles.person}
        onPress={() => model.pick(teammate)}
      >
        <CheckMark checked={model.picked.includes(mid)} />
        <View>
          <Avatar source={avatar} size={40} />
          <Badge count={unread} style={styles.badge} />
        </View>
        <View style={styles.words}>
          <View style={styles.name}>
            <AppText size="body" bold numberOfLines={1} style={styles.shrinks}>
              {showName}
            </AppText>
            <AppText size="note" tone="hint" style={styles.whole}>{`(${label})`}</AppText>
          </View>
          <AppText size="note" tone="soft">
            {mobile}
          </AppText>
          {time ? (
            <AppText size="mini" tone="hint">
              {time}
            </AppText>
          ) : null}
        </View>
      </Touch>
      <View style={styles.buttons}>
        <PrimaryButton small kind="quiet" title="发消息" onPress={() => model.writeTo(teammate)} />
        <CopyButton text={wholeMobile} />
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { paddingVertical: 0, paddingHorizontal: room.m, flexDirection: 'row', alignItems: 'center', gap: room.s },
  person: { flex: 1, paddingVertical: room.m, flexDirection: 'row', alignItems: 'center', gap: room.s },
  badge: { position: 'absolute', top: -4, right: -4 },
  words: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  whole: { flexShrink: 0 },
  buttons: { paddingVertical: room.s, alignItems: 'center', gap: room.xs },
  shrinks: { flexShrink: 1 },
});
