import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppInput } from '../../components/base/AppInput';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { KeyboardRoom } from '../../components/base/KeyboardRoom';
import { List, type ListHandle } from '../../components/base/List';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Touch } from '../../components/base/Touch';
import { color, corner, room as gap, type } from '../../components/kit/theme';
import { FooterIndicator } from '../../components/states/Indicators';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import type { Conversation } from './Conversation';
import { Message } from './Message';
import type { TalkMessage } from './talkMessage';

type Props = {
  room: { title: string; header: string; isGroup: boolean; talk: Conversation; open?: (message: TalkMessage) => void };
  hasWhiteBubbles?: boolean;
};

/** What every room looks like: the newest message at the bottom, older ones above, and a line to write in. */
export const TalkPage = observer(function TalkPage({ room, hasWhiteBubbles }: Props) {
  const { title, header, isGroup, talk, open } = room;
  const { log, messages } = talk;
  const list = useRef<ListHandle<TalkMessage>>(null);
  const isWaiting = log.refreshing && log.state === 'loading';
  const send = () => {
    if (talk.send()) list.current?.scrollToOffset({ offset: 0, animated: true });
  };
  return (
    <KeyboardRoom style={styles.page}>
      <NavBar title={title} />
      {header || isGroup ? <Header text={header} isGroup={isGroup} /> : null}
      <View style={styles.talk}>
        {log.state === 'failed' && messages.length === 0 ? (
          <FailedView refusal={log.refusal} onRetry={() => talk.load()} />
        ) : (
          <List<TalkMessage>
            ref={list}
            inverted
            // Whoever reads older messages is left where they are; at the newest the list follows.
            maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 80 }}
            data={messages}
            keyExtractor={({ key }) => key}
            renderItem={({ item }) => (
              <Message
                message={item}
                isWhite={hasWhiteBubbles}
                onRetry={() => void talk.retry(item)}
                onOpen={open && (() => open(item))}
              />
            )}
            contentContainerStyle={[styles.rows, log.rows.length > 0 && log.hasMore ? null : styles.short]}
            ListFooterComponent={<Older talk={talk} />}
            onEndReached={() => void (log.moreFailed || log.loadMore())}
          />
        )}
        {header ? <LinearGradient colors={[color.page, `${color.page}00`]} style={styles.fade} pointerEvents="none" /> : null}
        <LoadingView isShow={isWaiting} />
      </View>
      <PageFoot>
        <AppInput
          value={talk.draft}
          accessibilityLabel="消息"
          returnKeyType="send"
          blurOnSubmit={false}
          style={styles.input}
          onChangeText={talk.type}
          onSubmitEditing={send}
        />
        <View {...leavesKeyboard}>
          <PrimaryButton title="发送" style={styles.send} onPress={send} />
        </View>
      </PageFoot>
    </KeyboardRoom>
  );
});

/** In browsers a button that is tapped takes the focus, and the keyboard would go after each message. */
const leavesKeyboard = Platform.select({
  web: { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() },
  default: {},
});

/** Above the oldest message: more are coming, or did not come. */
const Older = observer(function Older({ talk }: { talk: Conversation }) {
  const { loadingMore, moreFailed, state } = talk.log;
  if (loadingMore) return <FooterIndicator loading />;
  if (!moreFailed && state !== 'failed') return null;
  return (
    <Touch style={styles.retry} onPress={() => void (moreFailed ? talk.log.loadMore() : talk.load())}>
      <AppText size="note" tone="hint">
        点击刷新
      </AppText>
    </Touch>
  );
});

/** A group's words come with its log; until then their room is kept. */
function Header({ text, isGroup }: { text: string; isGroup: boolean }) {
  return (
    <View style={[styles.header, isGroup && styles.group, !text && styles.unknown]}>
      {isGroup ? <Icon name="users" size={16} tone="accent" /> : null}
      <AppText size="note" tone={isGroup ? 'soft' : 'hint'} numberOfLines={1} style={styles.words}>
        {text || ' '}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  header: {
    marginVertical: gap.m,
    marginHorizontal: gap.m,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: gap.s,
  },
  group: { paddingVertical: gap.s, paddingHorizontal: gap.l, borderRadius: corner.round, backgroundColor: color.card },
  unknown: { opacity: 0 },
  words: { flexShrink: 1 },
  talk: { flex: 1, overflow: 'hidden' },
  // What scrolls up goes softly under the words above.
  fade: { position: 'absolute', top: 0, left: 0, right: 0, height: gap.l },
  rows: { paddingBottom: gap.l },
  // The list is upside down: its end is at the top. While older messages are to come above, the others keep their place.
  short: { justifyContent: 'flex-end' },
  retry: { height: 40, alignItems: 'center', justifyContent: 'center' },
  input: {
    flex: 1,
    height: 40,
    paddingHorizontal: gap.l,
    borderRadius: corner.round,
    backgroundColor: color.page,
    fontSize: type.body.fontSize,
  },
  send: { height: 40, minWidth: 72 },
});
