import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { DetailFrame } from '../../../components/detail/DetailFrame';
import { NoDataView } from '../../../components/states/NoDataView';
import { useNavigator } from '../../../core/screen/contexts';
import type { DeliveredSku } from '../DeliveredSku';
import type { DetailLoader } from './DetailLoader';

type Props<T> = {
  page: DetailLoader<T>;
  sku?: DeliveredSku;
  /** Everything that the page opened with is asked for again, not the goods alone. */
  onRetry: () => void;
  /** A `DetailPage`, and the sheets that lie over it. */
  children: (value: T) => ReactNode;
};

function Frame<T>({ page, sku, onRetry, children }: Props<T>) {
  const navigator = useNavigator();
  const offShelf = (
    <NoDataView
      image={require('../../../resource/imgs/goods/offShelf.png') as number}
      text="商品已下架"
      buttonStyle={{ title: '看看别的', onPress: navigator.pop }}
    />
  );
  return (
    <DetailFrame loader={page} isWaiting={sku?.waiting.busy} failure={page.isOffShelf ? offShelf : undefined} onRetry={onRetry}>
      {children}
    </DetailFrame>
  );
}

/** A goods page from its opening on: waiting, failed, off the shelf, or the goods. */
export const GoodsDetailFrame = observer(Frame) as typeof Frame;
