import type { Pager } from '../../core/screen/Pager';
import type { ScreenContext } from '../../core/screen/screenContext';

/** A list whose orders are paid elsewhere. Say so before leaving it, and it is read again on the way back. */
export function refreshAfterPaying<Row>({ life }: Pick<ScreenContext, 'life'>, orders: Pager<Row>): () => void {
  let mayBePaid = false;
  life.onReturn(() => {
    if (mayBePaid) void orders.refresh();
    mayBePaid = false;
  });
  return () => {
    mayBePaid = true;
  };
}
