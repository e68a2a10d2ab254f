/*
 * Draws a card with the groups handed to it, a title that counts them and a link to more. It keeps
 * no state of its own: a tap on a row or on the link and the end of a countdown go back to the
 * caller through the handlers in Props.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../../components/base/AppText';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { Card } from '../../../components/cards/Card';
import { PersonRow } from '../../../components/cards/PersonRow';
import { Rows } from '../../../components/cards/Row';
import { room } from '../../../components/kit/theme';
import { CountdownTimer } from '../../../components/time/CountdownTimer';
import type { GroupBuyTeam } from './groupOffer';

type Props = { teams: readonly GroupBuyTeam[]; onMore: () => void; onJoin: (id: string) => void; onEnd: () => void };

/** The groups that one can join at once. */
export function OpenTeams({ teams, onMore, ...row }: Props) {
  // Without groups the whole card goes away, so its title is never drawn with a 0.
  if (teams.length === 0) return null;
  return (
    <Card flush title={`${teams.length}人正在拼单，可直接参与`} more="查看更多" onMore={onMore}>
      <Rows>
        {teams.map((team) => (
          <TeamRow key={team.id} team={team} {...row} />
        ))}
      </Rows>
    </Card>
  );
}

/**
 * These are the handlers left in `row` once teams and onMore are taken out. A prop added to Props
 * lands in that spread too.
 */
type TeamProps = Pick<Props, 'onJoin' | 'onEnd'> & { team: GroupBuyTeam };

/** A group, whom it lacks, and how long it waits for them. */
function TeamRow({ team: { id, avatar, name, need, ending }, onJoin, onEnd }: TeamProps) {
  // onJoin gets the group's id, while onEnd is typed without one: the caller learns that a
  // countdown ended, but not which.
  return (
    <PersonRow
      name={name}
      avatar={avatar}
      end={<PrimaryButton small title="去拼单" onPress={() => onJoin(id)} />}
      notes={[
        <View key="left" style={styles.left}>
          <AppText size="note" tone="soft">
            还差<AppText tone="accentText">{`${need}人`}</AppText>拼成，剩余
          </AppText>
          <CountdownTimer deadline={ending} onEnd={onEnd} />
        </View>,
      ]}
    />
  );
}

const styles = StyleSheet.create({ left: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: room.xs } });
