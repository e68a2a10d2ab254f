/*
 * Shows the member's stored invoice titles page by page and serves as a picker for whoever opened
 * it. A Pager posts for the list, turns each record into an InvoiceInfo and feeds the rows, which
 * can be chosen or edited. Choosing hands the record to the opener's callback and closes the
 * screen. Editing, or adding from the foot button, opens the editor with this list's own load as
 * its callback.
 */
import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Icon } from '../../components/base/Icon';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { Touch } from '../../components/base/Touch';
import { color, corner, room } from '../../components/kit/theme';
import { PagedList } from '../../components/lists/PagedList';
import { BaseUrl } from '../../core/api/hosts';
import { InvoiceListUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pages } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import { asId, asRecord, asRecords, type Json } from '../../core/util/read';
import { company, readInvoice, type InvoiceInfo } from './invoiceInfo';

/**
 * The record goes out as plain Json, so a receiver reads it again, as ReceiverModel does with
 * readInvoice.
 */
type Choose = (invoice: Json, index: number) => unknown;

export const InvoiceListScreen = defineScreen({
  params: { didSelectedInvoice: param.callback<Choose>() },
  model: (context, { didSelectedInvoice }) => {
    const { navigator } = context;
    const titles = new Pager(context, {
      ...pages.inBody(BaseUrl + InvoiceListUrl),
      rows: ({ data }) => asRecords(asRecord(data).list).map(readInvoice),
      keyOf: ({ id }) => asId(id),
      member: true,
    });
    return {
      titles,
      load: titles.load,
      // Without a callback a press on a row does nothing and the screen stays. With one, the
      // callback runs before the pop, so the opener has the choice before this screen closes.
      choose(invoice: InvoiceInfo, index: number) {
        if (!didSelectedInvoice) return;
        didSelectedInvoice(invoice, index);
        navigator.pop();
      },
      // A call without data starts a new title, one with a row's record changes that title. The
      // load goes along so that a successful save can refresh this list.
      edit: (data?: InvoiceInfo) => navigator.push('InvoiceEditPage', { data, fetchData: titles.load }),
    };
  },
  view: ({ model }) => (
    <Page title="选择报销凭证">
      <PagedList
        pager={model.titles}
        renderRow={(invoice, index) => (
          <TitleCard invoice={invoice} onPress={() => model.choose(invoice, index)} onEdit={() => model.edit(invoice)} />
        )}
      />
      <PageFoot>
        <PrimaryButton title="新增报销凭证" onPress={() => model.edit()} />
      </PageFoot>
    </Page>
  ),
});

type CardProps = { invoice: InvoiceInfo; onPress: () => void; onEdit: () => void };

function TitleCard({ invoice: { title, titleType, number }, onPress, onEdit }: CardProps) {
  // Every type but company is drawn as a person: 1 gives the orange tag and the number line, 2
  // gives the green tag and no number line, even if the record holds a number.
  const isCompany = titleType === company;
  return (
    <View style={styles.card}>
      <Touch style={styles.choose} onPress={onPress}>
        <View style={styles.head}>
          <AppText size="body" bold numberOfLines={1} style={styles.title}>
            {title}
          </AppText>
          <Tag look={isCompany ? 'orange' : 'green'}>{isCompany ? '公司' : '个人'}</Tag>
        </View>
        {isCompany ? <AppText size="note" tone="hint">{`纳税人识别号：${number}`}</AppText> : null}
      </Touch>
      <Touch accessibilityLabel={`编辑${title}`} style={styles.edit} onPress={onEdit}>
        <Icon name="pencil" tone="soft" />
      </Touch>
    </View>
  );
}

/**
 * The pencil keeps a fixed width of 52 while the choosing part takes the rest. A long title
 * shrinks to one line, which leaves room for the tag beside it.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 64,
    marginHorizontal: room.m,
    marginBottom: room.m,
    borderRadius: corner.card,
    backgroundColor: color.card,
    flexDirection: 'row',
  },
  choose: { flex: 1, paddingLeft: room.l, paddingVertical: room.m, justifyContent: 'center', gap: room.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: room.s },
  title: { flexShrink: 1 },
  edit: { width: 52, alignItems: 'center', justifyContent: 'center' },
});
