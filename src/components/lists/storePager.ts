import type { Id } from '../../core/util/read';
import type { PagedRows } from './PagedList';
import type { PagedListStore } from './PagedListStore';

/** Shows a `PagedListStore` in a `PagedList`. `fetch` makes the screen's own call of the store. */
export function storePager<Row>(
  store: PagedListStore<Row>,
  fetch: (isLoadMore: boolean) => Promise<unknown>,
  keyOf?: (row: Row) => Id,
): PagedRows<Row> {
  const quietly = (isLoadMore: boolean) => void fetch(isLoadMore).catch(() => undefined);
  return {
    get rows() {
      return store.list;
    },
    get state() {
      if (store.list.length > 0) return 'ready';
      if (store.isFirstRefreshing || store.isRefreshing) return 'loading';
      return store.isFailed ? 'failed' : 'ready';
    },
    get refreshing() {
      return store.isRefreshing;
    },
    get loadingMore() {
      return store.isLoadingMore;
    },
    moreFailed: false,
    get hasMore() {
      return store.hasMore;
    },
    options: { keyOf },
    load: () => quietly(false),
    refresh: () => quietly(false),
    loadMore: () => quietly(true),
  };
}
