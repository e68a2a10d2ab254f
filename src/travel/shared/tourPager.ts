import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { asRecord, asRecords } from '../../core/util/read';
import { findPreUrlAndSufUrl } from '../../core/util/texts';
import { readMainTour, type TourItem } from './tourItem';

/** Addresses that the server hands over have room for the page number before their eighth slash. */
export const aroundPage = (address: string) => findPreUrlAndSufUrl(address, 7);

/** A list of the main host, whose address names the page. Some answers hold the rows in `data`, others below it. */
export function mainTours(needs: LoadNeeds, address: (page: number) => string): Pager<TourItem> {
  return new Pager(needs, {
    ask: (api, page) => api.get(address(page)),
    end: pageEnd.empty,
    rows: ({ data }) => asRecords(Array.isArray(data) ? data : asRecord(data).item).map(readMainTour),
    keyOf: ({ id }) => id,
  });
}
