import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Badge } from '../../components/base/Badge';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { CheckMark } from '../../components/forms/CheckMark';
import { room } from '../../components/kit/theme';
import { CopyButton } from '../../components/orders/CopyButton';
import type { Teammate, TeamModel } from './TeamModel';

/** Somebody of the team; a tap picks them. */
export const TeammateRow = observer(function TeammateRow({ teammate, model }: { teammate: Teammate; model: TeamModel }) {
  const { mid, showName, avatar, label, mobile, wholeMobile, time, unread } = teammate;
  return (
    <Card bare style={styles.row} onPress={() => model.pick(teammate)}>
      <CheckMark checked={model.picked.includes(mid)} />
      <View>
        <Avatar source={avatar} size={40} />
        <Badge count={unread} style={styles.badge} />
      </View>
      <View style={styles.words}>
        <View style={styles.line}>
          <AppText size="body" bold numberOfLines={1} style={styles.name}>
            {showName}
          </AppText>
          <AppText size="note" tone="hint">{`(${label})`}</AppText>
        </View>
        <View style={styles.line}>
          <AppText size="note" tone="soft">
            {mobile}
          </AppText>
          <CopyButton text={wholeMobile} />
        </View>
      </View>
      <View style={styles.end}>
        <AppText size="mini" tone="hint">
          {time}
        </AppText>
        <PrimaryButton small kind="quiet" title="发消息" onPress={() => model.writeTo(teammate)} />
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { padding: room.m, flexDirection: 'row', alignItems: 'center', gap: room.s },
  badge: { position: 'absolute', top: -4, right: -4 },
  words: { flex: 1, gap: room.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: room.xs },
  name: { flexShrink: 1 },
  end: { alignItems: 'flex-end', gap: room.xs },
});
