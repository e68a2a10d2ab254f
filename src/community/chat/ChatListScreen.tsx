/*
 * Lists the member's conversations page by page, those with one person and those with a group in
 * the same list. `sessions` builds the pager that serves as the screen's model, and `PagedList`
 * draws a `Row` for each session it holds. Whether a session has a `mid` decides what its row
 * shows and which room it opens.
 */
import { StyleSheet, View } from 'react-native';

import { BarWord } from '../../components/bars/BarWord';
import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { Icon } from '../../components/base/Icon';
import { Card } from '../../components/cards/Card';
import { PersonRow } from '../../components/cards/PersonRow';
import { pictures } from '../../components/kit/pictures';
import { color, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { useNavigator } from '../../core/screen/contexts';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { readSessions, sessionsUrl, type Session } from './session';

/** The people a member talks with, by their last words. */
export function sessions(context: ScreenContext): Pager<Session> {
  const pager = new Pager(context, {
    ...pages.inPath(sessionsUrl),
    rows: readSessions,
    // Group sessions have no `mid`, so `group` identifies them. With `||` an empty text falls
    // through as well, which `??` would let stand as the key.
    keyOf: ({ mid, group }) => mid || group,
    member: true,
    renews: true,
  });
  // Without this the unread badges could stay as they were at the last load.
  context.life.on('setReaded', () => void pager.renew());
  return pager;
}

export const ChatListScreen = defineScreen({
  model: sessions,
  view: ({ model }) => (
    <Page bar={<NavBar title="聊天列表" rightElment={<TeamButton />} />}>
      <PagedList
        pager={model}
        contentContainerStyle={styles.list}
        renderRow={(session) => <Row session={session} />}
        empty={<NoDataView image={pictures.messEmpty} />}
      />
    </Page>
  ),
});

/**
 * A component of its own because `useNavigator` is a hook and has to be called while a component
 * renders.
 */
function TeamButton() {
  const navigator = useNavigator();
  return <BarWord quiet title="我的团队" onPress={() => navigator.push('TeamListPage')} />;
}

function Row({ session }: { session: Session }) {
  const navigator = useNavigator();
  const { mid, showName, avatar, time, text, unread, group } = session;
  // The three tests of `mid` have to agree, or a row would show one kind of session and open the
  // other. With a `mid` the whole session goes to the chat room as `singleTarget`; without one a
  // fixed title and sign stand in for the person, and the group room gets just `group`.
  return (
    <Card flush bare>
      <PersonRow
        name={mid ? showName : '群发消息'}
        avatar={mid ? avatar : <GroupSign />}
        aside={time}
        notes={[text]}
        badge={unread}
        onPress={() =>
          mid
            ? navigator.push('ChatRoomPage', { type: 1, singleTarget: session })
            : navigator.push('GroupChatRoomPage', { targetIds: group })
        }
      />
    </Card>
  );
}

/**
 * Takes the place of the avatar, as a group has no single face to show.
 */
const GroupSign = () => (
  <View style={styles.group}>
    <Icon name="users" size={20} tone="accent" />
  </View>
);

/**
 * A radius of 20 is half of the 40-point side, which turns the square behind the icon into a
 * circle.
 */
const styles = StyleSheet.create({
  list: { padding: room.m, rowGap: room.s },
  group: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center', backgroundColor: color.tint },
});
