import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { corner, room } from '../../components/kit/theme';
import { BaseUrl, BaseUrlWithoutApp } from '../../core/api/hosts';
import { messageBeforeList, messageList } from '../../core/api/mainPaths';
import { getAfLoginActiveArticleListUrl, getUnLoginActiveArticleListUrl } from '../../core/api/mainRootPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords } from '../../core/util/read';
import { ReadTag } from './ReadTag';
import { channelNumbers } from './channels';
import { leadsSomewhere, readMessage, type MessageItem } from './messageItem';
import { MessageListModel } from './MessageListModel';
import { MessagePage } from './MessagePage';

const titles: Record<string, string> = {
  [channelNumbers.notice]: '公告',
  [channelNumbers.commission]: '佣金消息',
  [channelNumbers.activity]: '最新活动',
};

/** Where a channel's messages are asked for; members have addresses of their own. */
function listOf(attrId: string, isLogin: boolean): string {
  if (attrId === String(channelNumbers.activity))
    return BaseUrlWithoutApp + (isLogin ? getAfLoginActiveArticleListUrl : getUnLoginActiveArticleListUrl);
  return `${BaseUrl + (isLogin ? messageList : messageBeforeList) + pathSegment(attrId)}/`;
}

/** Commission messages lead to the commission, whatever they say, and those without a target to their own page. */
function follow(navigator: ScreenContext['navigator'], { id, attrId, extendData }: MessageItem): void {
  if (attrId === channelNumbers.commission) navigator.push('MyBalance');
  else if (leadsSomewhere(extendData)) navigator.open(extendData);
  else navigator.push('webView', { id });
}

export const channelMessages = (context: ScreenContext, attrId: string) =>
  new MessageListModel(context, {
    ask: (api, page) => api.get(`${listOf(attrId, context.appStore.isLogin)}${page}/10`),
    end: pageEnd.empty,
    rows: ({ data }) => asRecords(asRecord(data).list).map(readMessage),
    keyOf: ({ id }) => id,
    member: 'orVisitor',
    follow: (message) => follow(context.navigator, message),
    withRead: (row, { id }) => (row.id === id ? { ...row, isRead: true } : row),
  });

/** The messages of one channel: announcements, commission or activities. */
export const ChannelScreen = defineScreen({
  params: { attrId: param.text() },
  model: (context, { attrId }) => ({
    title: titles[attrId] ?? '',
    hasSummary: attrId !== String(channelNumbers.activity),
    list: channelMessages(context, attrId),
    start() {
      this.list.start();
    },
  }),
  view: ({ model }) => (
    <MessagePage
      title={model.title}
      pager={model.list.pager}
      renderRow={(message) => <Row message={message} hasSummary={model.hasSummary} onPress={() => model.list.open(message)} />}
    />
  ),
});

type RowProps = { message: MessageItem; hasSummary: boolean; onPress: () => void };

const Row = observer(function Row({ message, hasSummary, onPress }: RowProps) {
  const { picture, title, isRead, time, subTitle } = message;
  return (
    <Card bare style={styles.row} onPress={onPress}>
      {picture ? <Picture source={picture} style={styles.picture} /> : null}
      <View style={styles.words}>
        <View style={styles.head}>
          <AppText size="body" bold numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <ReadTag isRead={isRead} />
        </View>
        {hasSummary && subTitle ? (
          <AppText size="note" tone="soft" numberOfLines={2}>
            {subTitle}
          </AppText>
        ) : null}
        <AppText size="note" tone="hint" numberOfLines={1}>
          {time}
        </AppText>
      </View>
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m },
  picture: { width: 65, height: 65, borderRadius: corner.inner },
  words: { flex: 1, gap: room.xs, justifyContent: 'center' },
  head: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  title: { flex: 1 },
});
