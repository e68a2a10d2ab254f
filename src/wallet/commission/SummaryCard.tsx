import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { Touch } from '../../components/base/Touch';
import { Card } from '../../components/cards/Card';
import { Figures } from '../../components/cards/Figures';
import { Tip } from '../../components/cards/Tip';
import { fittedSize } from '../../components/kit/fittedSize';
import { width } from '../../components/kit/sizes';
import { color, corner, room, type } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { amountOf } from '../../core/util/money';
import type { readSummary } from './shopBonus';

type Props = { summary: ReturnType<typeof readSummary>; isAsking: boolean; onDraw: () => void };

/** Whose commission it is, how much can be drawn, and what has come and gone so far. */
export function SummaryCard({ summary, isAsking, onDraw }: Props) {
  const [explains, setExplains] = useState(false);
  const close = () => setExplains(false);
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.line}>
          <Avatar source={summary.avatar} size={48} />
          <View style={styles.name}>
            <AppText size="body" bold numberOfLines={1}>
              {summary.name}
            </AppText>
            <Tag look={summary.isVerified ? 'green' : 'amber'}>{`${summary.isVerified ? '已' : '未'}实名`}</Tag>
          </View>
        </View>
        <View style={[styles.line, styles.sum]}>
          <View style={styles.name}>
            <AppText size="note" tone="soft">
              可用佣金
            </AppText>
            <AppText
              size="hero"
              numberOfLines={1}
              style={{ fontSize: fittedSize(summary.able, width - 190, type.hero.fontSize) }}
            >
              {summary.able}
            </AppText>
          </View>
          <PrimaryButton title="去提现" working={isAsking} onPress={onDraw} />
        </View>
        {amountOf(summary.waiting) > 0 ? (
          <Touch style={styles.waiting} hitSlop={8} onPress={() => setExplains(true)}>
            <AppText size="note" tone="warning">{`待入账佣金 ${summary.waiting} 元`}</AppText>
            <Icon name="info" size={14} tone="warning" />
          </Touch>
        ) : null}
        <View style={styles.figures}>
          <Figures
            figures={[
              ['累计佣金', summary.earned],
              ['累计提现', summary.drawn],
            ]}
          />
        </View>
      </Card>
      <Tip icon="volume-2">{summary.notice}</Tip>
      <Dialog visible={explains} onClose={close}>
        <Question text={summary.tip} answers={[{ title: '我知道了', onPress: close }]} />
      </Dialog>
    </>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: room.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  name: { flex: 1, gap: 2 },
  sum: { marginTop: room.l },
  waiting: {
    alignSelf: 'flex-start',
    height: 28,
    marginTop: room.s,
    paddingHorizontal: room.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: corner.round,
    backgroundColor: color.warningTint,
  },
  figures: { marginTop: room.l, paddingTop: room.l, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.line },
});
