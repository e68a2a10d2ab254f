import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { DetailPage, type DetailSection } from '../../components/detail/DetailPage';
import { Gallery } from '../../components/detail/Gallery';
import type { PageShare } from '../../components/share/PageShare';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import type { Id } from '../../core/util/read';
import type { DeliveredSku } from '../shared/DeliveredSku';
import type { DetailLoader } from '../shared/detailFrame/DetailLoader';
import { GoodsDetailFrame } from '../shared/detailFrame/GoodsDetailFrame';
import { GoodsHtml } from '../shared/detailFrame/GoodsHtml';
import type { GoodsDetail } from '../shared/goodsRecord';
import { GoodsCommentSummary } from './GoodsCommentSummary';
import type { SaleSheet } from './SaleSheet';
import { SpecSheetHost } from './SpecSheetHost';

export type Offer = { goods: GoodsDetail };

type Props<T extends Offer> = {
  model: { id: Id; page: DetailLoader<T>; share: PageShare; sku?: DeliveredSku; sheet?: SaleSheet; start: () => void };
  /** Over the lower edge of the pictures: how long the sale lasts. */
  band?: (offer: T) => ReactNode;
  /** Price, name and what is chosen. */
  children: (offer: T) => ReactNode;
  /** Before the description, in place of the comments. */
  between?: (offer: T) => DetailSection;
  /** A `PageFoot`. */
  foot: (offer: T) => ReactNode;
};

function Page<T extends Offer>({ model, band, children, between, foot }: Props<T>) {
  const { id, page, sku, share, sheet, start } = model;
  return (
    <GoodsDetailFrame page={page} sku={sku} onRetry={start}>
      {(offer) => {
        const { banner, comment, goodContent } = offer.goods;
        const description = <GoodsHtml html={goodContent} />;
        const comments = <GoodsCommentSummary id={id} num={comment.total} goodRate={comment.goodRate} />;
        return (
          <>
            <DetailPage
              top={<Gallery pictures={banner}>{band?.(offer)}</Gallery>}
              actions={<ShareButton share={share} />}
              hasTopButton={between !== undefined}
              sections={[
                { tab: '宝贝', content: children(offer) },
                ...(between
                  ? [between(offer), { content: description }]
                  : [
                      { tab: '评价', content: comments },
                      { tab: '详情', content: description },
                    ]),
              ]}
              foot={foot(offer)}
            />
            {sheet ? <SpecSheetHost sheet={sheet} /> : null}
            <ShareSheets share={share} />
          </>
        );
      }}
    </GoodsDetailFrame>
  );
}

/** The page of a goods in a sale of its own. */
export const SalePage = observer(Page) as typeof Page;
