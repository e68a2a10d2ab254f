/*
 * Lists the hotels of one discount type page by page and opens the detail of the one tapped. The
 * function below builds the pager, title and navigation without any view, so it can also be run
 * alone, as the discount test does; the screen merely renders what it returns.
 */
import { Page } from '../../components/bars/Page';
import { Price } from '../../components/base/Price';
import { PagedList } from '../../components/lists/PagedList';
import { NoDataView } from '../../components/states/NoDataView';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { HotelSpecialUrl } from '../../core/api/hotelPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asId, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { HotelRow } from '../../hotel/shared/search/HotelRow';
import { discountKind } from './discountKinds';

/**
 * Turns a raw reply row into the props of HotelRow; the price is kept as text, and the screen
 * takes it out to wrap it in a Price. A score of 98 becomes 98%.
 */
const readRow = (row: Json) => ({
  hotelId: asId(row.hotelId),
  picture: asText(row.image),
  band: asText(row.city),
  name: asText(row.hotelName),
  satisfaction: `${asText(row.score)}%`,
  tags: [asText(row.roomName)],
  place: asText(row.address),
  price: asText(row.vipPrice),
});

export function discountHotels(context: ScreenContext, typeId: Id) {
  const hotels = new Pager(context, {
    // An empty typeId is left out of the body, as spreading false adds nothing. With type 33, page
    // 2 posts typeId 33 and page 2.
    ask: (api, page) => api.post(NewHotelBaseUrl + HotelSpecialUrl, { ...(typeId !== '' && { typeId }), page }),
    end: pageEnd.empty,
    rows: ({ list }) => asRecords(list).map(readRow),
    // Rows are told apart by hotel, so one hotel is expected once in the list.
    keyOf: ({ hotelId }) => hotelId,
  });
  const open = (hotelId: Id) => context.navigator.push('discountHotelDetail', { hotelId, typeId });
  // The load method is handed over by itself, so it has to work without being called on the pager.
  return { hotels, open, title: discountKind(typeId).title, start: hotels.load };
}

export const DiscountListScreen = defineScreen({
  params: { typeId: asId },
  model: (context, { typeId }) => discountHotels(context, typeId),
  view: ({ model }) => (
    <Page title={model.title}>
      <PagedList
        pager={model.hotels}
        empty={<NoDataView text="暂无数据" />}
        renderRow={({ price, ...hotel }) => (
          <HotelRow {...hotel} price={<Price amount={price} />} onPress={() => model.open(hotel.hotelId)} />
        )}
      />
    </Page>
  ),
});
