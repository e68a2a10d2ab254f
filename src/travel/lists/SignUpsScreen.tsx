/*
 * Shows a paged list under a heading, with a pager over the message lists as its model. Members
 * and visitors are served by different addresses, but their replies run through the same reader
 * and end in the same rows.
 */
import { StyleSheet } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { PersonRow } from '../../components/cards/PersonRow';
import { room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { BaseUrl } from '../../core/api/hosts';
import { messageBeforeList, messageList } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import { asRecord, asRecords } from '../../core/util/read';

/** Who signed up for a tour. The server has no such list yet, so each message stands for a person. */
export const SignUpsScreen = defineScreen({
  model: (context) =>
    new Pager(context, {
      // The login is looked at for each request, not once at the start, so a page asked after
      // signing in uses the member's address. Visitors ask as the system instead.
      ask: (api, page) =>
        context.appStore.isLogin
          ? api.get(`${BaseUrl + messageList}0/${page}/10`)
          : api.get(`${BaseUrl + messageBeforeList}0/${page}/10`, {}, { as: 'system' }),
      end: pageEnd.empty,
      // The rows may be the data itself or stand in its list field; both forms are accepted.
      rows: ({ data }) => asRecords(Array.isArray(data) ? data : asRecord(data).list),
      member: 'orVisitor',
    }),
  view: ({ model }) => (
    <Page title="Vesk消息">
      <CardList
        pager={model}
        header={
          <AppText size="body" style={styles.head}>
            已报名15
          </AppText>
        }
        renderRow={() => <PersonRow name="啦啦" notes={['啦啦']} />}
      />
    </Page>
  ),
});

const styles = StyleSheet.create({ head: { paddingHorizontal: room.l, paddingVertical: room.m } });
