/*
 * Lists a member's coin orders page by page, each with title, price, payment state and time. The
 * `Pager` is the screen's model itself: it asks for a page, turns the reply into plain rows, and
 * `CardList` draws them or the empty picture.
 */
import { LargeHeader } from '../../components/bars/LargeHeader';
import { Page } from '../../components/bars/Page';
import { Price } from '../../components/base/Price';
import { Row } from '../../components/cards/Row';
import { pictures } from '../../components/kit/pictures';
import { room } from '../../components/kit/theme';
import { CardList } from '../../components/lists/CardList';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl } from '../../core/api/hosts';
import { RechargeOrderListUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import { asRecords, asText } from '../../core/util/read';

/** The coins that a member has ordered. */
export const ChargeOrderScreen = defineScreen({
  model: (context) =>
    new Pager(context, {
      // The page number is joined to the end of the path, not sent as a parameter, so
      // `RechargeOrderListUrl` has to end in a way that allows this.
      ask: (api, page) => api.get(BaseUrl + RechargeOrderListUrl + page),
      end: pageEnd.empty,
      // `list` is read from the top level of the reply. Every field is made text here, so the row
      // below can put it into its note without further checks.
      rows: ({ list }) =>
        asRecords(list).map((row) => ({
          title: asText(row.title),
          price: asText(row.price),
          state: asText(row.payText),
          time: asText(row.payTime),
        })),
      member: true,
      renews: true,
    }),
  // State and time share one note, parted by a line break: a `state` of 已支付 gives 状态：已支付 on the
  // first line and the time on the second.
  view: ({ model }) => (
    <Page bar={<LargeHeader title="消费记录" />}>
      <CardList
        pager={model}
        indent={room.l}
        empty={<NoDataView image={pictures.emptyIcon} text="暂无充值订单" />}
        renderRow={({ title, price, state, time }) => (
          <Row title={title} note={`状态：${state}\n时间：${time}`} value={<Price amount={price} tone="text" />} />
        )}
      />
    </Page>
  ),
});
