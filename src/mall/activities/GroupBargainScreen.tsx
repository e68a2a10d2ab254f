import { AppText } from '../../components/base/AppText';
import { GoodsRow } from '../../components/goods/GoodsRow';
import { PagedList } from '../../components/lists/PagedList';
import { ShopBaseUrl } from '../../core/api/hosts';
import { AssembleList, BargainList } from '../../core/api/shopPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { pageEnd } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords } from '../../core/util/read';
import { AdCarousel } from '../shared/AdCarousel';
import { readEntries, type Entry } from '../shared/entry';
import { MallList } from '../shared/MallList';
import { MallPage } from '../shared/MallPage';
import { readBargain, readGroupBuy, type SaleOffer } from '../shared/saleOffer';

/** All that the two lists differ in. */
const kinds = {
  bargain: {
    url: BargainList,
    ads: 'ad',
    read: readBargain,
    route: 'BargainGoodsDetail',
  },
  group: {
    url: AssembleList,
    ads: 'adApp',
    read: readGroupBuy,
    route: 'PartnerGoodsDetail',
  },
} as const;

type Params = { type: string; status: number };

export function groupBargainList(context: ScreenContext, { type, status }: Params) {
  const kind = kinds[status === 1 ? 'bargain' : 'group'];
  const list = new MallList(context, {
    ask: (api, page) => api.get(ShopBaseUrl + kind.url, { page, channel: 7 }),
    // Its pages have no fixed size.
    end: pageEnd.empty,
    rows: ({ data }) => asRecords(asRecord(data).item).map(kind.read),
    keyOf: ({ target }) => `${target.activityId}-${target.skuId}`,
    title: type,
    head: [] as Entry[],
    readHead: ({ data }) => readEntries(asRecord(data)[kind.ads]),
  });
  const open = ({ target }: SaleOffer) => context.navigator.push(kind.route, target);
  return { list, open, openAd: ({ jump }: Entry) => context.navigator.open(jump), load: list.load };
}

/** What is cheaper together: bought in a group, or bargained down by friends. */
export const GroupBargainScreen = defineScreen({
  params: { type: param.text(), status: param.number() },
  model: groupBargainList,
  view: ({ model: { list, open, openAd } }) => (
    <MallPage title={list.title}>
      <PagedList
        pager={list.pager}
        header={list.head.length > 0 ? <AdCarousel ads={list.head} ratio={155 / 375} onOpen={openAd} /> : undefined}
        renderRow={(row) => (
          <GoodsRow
            picture={row.picture}
            name={row.name}
            amount={row.price}
            was={row.was}
            wasName={row.wasName}
            onPress={() => open(row)}
          >
            <AppText size="note" tone="accentText" style={{ marginTop: 'auto' }}>
              {row.terms}
            </AppText>
          </GoodsRow>
        )}
      />
    </MallPage>
  ),
});
