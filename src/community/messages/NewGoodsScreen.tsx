import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Badge } from '../../components/base/Badge';
import { Icon } from '../../components/base/Icon';
import { Picture } from '../../components/base/Picture';
import { Card } from '../../components/cards/Card';
import { color, room } from '../../components/kit/theme';
import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { getAfLoginProductArticleListUrl, getUnLoginProductArticleListUrl } from '../../core/api/mainRootPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { readMessage, type MessageItem } from './messageItem';
import { MessageListModel } from './MessageListModel';
import { MessagePage } from './MessagePage';

type Day = { date: string; messages: MessageItem[] };

const readDay = ({ date, data }: Json): Day => ({
  date: asText(date),
  messages: asRecords(data).map(readMessage),
});

/** New goods, under the days on which they came. */
export const NewGoodsScreen = defineScreen({
  model: (context) =>
    new MessageListModel<Day>(context, {
      ask: (api, page) =>
        context.appStore.isLogin
          ? api.get(`${BaseUrlWithoutApp + getAfLoginProductArticleListUrl}/${page}/10`)
          : api.get(`${BaseUrlWithoutApp + getUnLoginProductArticleListUrl}/${page}/10`, {}, { as: 'system' }),
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(data).list).map(readDay),
      member: 'orVisitor',
    }),
  view: ({ model }) => (
    <MessagePage
      title="新品上线"
      pager={model.pager}
      renderRow={({ date, messages }) => (
        <View style={styles.day}>
          <AppText size="note" tone="hint" style={styles.date}>
            {date}
          </AppText>
          {messages.map((message) => (
            <GoodsCard key={message.id} message={message} onPress={() => model.open(message)} />
          ))}
        </View>
      )}
    />
  ),
});

/** With its picture, or with a few words in its place. */
function GoodsCard({ message, onPress }: { message: MessageItem; onPress: () => void }) {
  const { title, picture, subTitle, isRead } = message;
  return (
    <Card bare flush onPress={onPress}>
      <AppText size="body" bold numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      {picture ? (
        <Picture source={picture} style={styles.picture} />
      ) : (
        <AppText size="note" tone="soft" numberOfLines={3} style={styles.text}>
          {subTitle}
        </AppText>
      )}
      <View style={styles.more}>
        <AppText size="note" tone="soft">
          查看详情
        </AppText>
        <Icon name="chevron-right" size={16} tone="mark" />
      </View>
      {isRead ? null : <Badge dot style={styles.dot} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  day: { gap: room.m },
  date: { textAlign: 'center' },
  title: { paddingVertical: room.m, paddingHorizontal: room.xl, textAlign: 'center' },
  picture: { width: '100%', aspectRatio: 2.5 },
  text: { marginHorizontal: room.l, paddingTop: room.m, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: color.line },
  more: { height: 44, paddingHorizontal: room.l, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dot: { position: 'absolute', top: room.s, right: room.s },
});
