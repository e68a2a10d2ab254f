import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { DetailPage } from '../../components/detail/DetailPage';
import { Gallery } from '../../components/detail/Gallery';
import { GoodsCommentSummary } from '../../components/goods/GoodsCommentSummary';
import { BottomSheet } from '../../components/overlay/Sheet';
import type { PageShare } from '../../components/share/PageShare';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import type { Id } from '../../core/util/read';
import type { DetailLoader } from '../shared/detailFrame/DetailLoader';
import { GoodsDetailFrame } from '../shared/detailFrame/GoodsDetailFrame';
import { GoodsHtml } from '../shared/detailFrame/GoodsHtml';
import type { GoodsDetail } from '../shared/goodsRecord';
import { ActivitySpecModal } from '../specSheet/ActivitySpecModal';
import type { SaleSheet } from './SaleSheet';

export type Offer = { goods: GoodsDetail };

type Props<T extends Offer> = {
  model: { id: Id; page: DetailLoader<T>; share: PageShare; sheet?: SaleSheet; start: () => void };
  /** Over the lower edge of the pictures: how long the sale lasts. */
  band?: (offer: T) => ReactNode;
  /** Price, name and what is chosen. */
  children: (offer: T) => ReactNode;
  /** A `PageFoot`. */
  foot: (offer: T) => ReactNode;
};

function Page<T extends Offer>({ model, band, children, foot }: Props<T>) {
  const { id, page, share, sheet, start } = model;
  return (
    <GoodsDetailFrame page={page} onRetry={start}>
      {(offer) => {
        const { banner, comment, goodContent } = offer.goods;
        return (
          <>
            <DetailPage
              top={<Gallery pictures={banner}>{band?.(offer)}</Gallery>}
              actions={<ShareButton share={share} />}
              sections={[
                { tab: '宝贝', content: children(offer) },
                { tab: '评价', content: <GoodsCommentSummary id={id} num={comment.total} goodRate={comment.goodRate} /> },
                { tab: '详情', content: <GoodsHtml html={goodContent} /> },
              ]}
              foot={foot(offer)}
            />
            {sheet ? <SpecSheet sheet={sheet} /> : null}
            <ShareSheets share={share} />
          </>
        );
      }}
    </GoodsDetailFrame>
  );
}

/** The page of a goods in a sale of its own. */
export const SalePage = observer(Page) as typeof Page;

const SpecSheet = observer(function SpecSheet({ sheet: { open } }: { sheet: SaleSheet }) {
  return (
    <BottomSheet visible={open !== undefined} onClose={open?.close}>
      {open ? <ActivitySpecModal model={open} /> : null}
    </BottomSheet>
  );
});
