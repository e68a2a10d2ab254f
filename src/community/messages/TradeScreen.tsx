import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { getOrderArticleListUrl } from '../../core/api/mainRootPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pages } from '../../core/screen/pages';
import { asRecord, asRecords } from '../../core/util/read';
import { ReadTag } from './ReadTag';
import { readMessage, type MessageItem } from './messageItem';
import { MessageListModel } from './MessageListModel';
import { MessagePage } from './MessagePage';

/** What became of the member's orders. */
export const TradeScreen = defineScreen({
  model: (context) =>
    new MessageListModel(context, {
      ...pages.inPath(BaseUrlWithoutApp + getOrderArticleListUrl),
      rows: ({ data }) => asRecords(asRecord(data).list).map(readMessage),
      keyOf: ({ id }) => id,
      member: true,
      renews: true,
    }),
  view: ({ model }) => (
    <MessagePage
      title="交易动态"
      emptyText="暂无信息"
      pager={model.pager}
      renderRow={(message) => <Row message={message} onPress={() => model.open(message)} />}
    />
  ),
});

function Row({ message, onPress }: { message: MessageItem; onPress: () => void }) {
  const { icon, isRead, title, facts, time } = message;
  return (
    <Card bare style={styles.row} onPress={onPress}>
      <View style={styles.sign}>
        <Avatar source={icon} size={40} />
        <ReadTag isRead={isRead} />
      </View>
      <View style={styles.words}>
        <AppText size="body" bold numberOfLines={2}>
          {title}
        </AppText>
        {facts.map((fact) => (
          <AppText key={fact} size="note" tone="soft">
            {fact}
          </AppText>
        ))}
        <AppText size="note" tone="hint" numberOfLines={1}>
          {time}
        </AppText>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: room.m },
  sign: { alignItems: 'center', gap: room.s },
  words: { flex: 1, gap: room.xs },
});
