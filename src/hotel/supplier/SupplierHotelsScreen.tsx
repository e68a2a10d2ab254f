import { Page } from '../../components/bars/Page';
import { PagedList } from '../../components/lists/PagedList';
import type { Stay } from '../../components/stay/stayDays';
import { BaseUrl } from '../../core/api/hosts';
import { JieLvListUrl } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asId, asRecord, asRecords, type Id } from '../../core/util/read';
import { readHotelItem, type HotelItem } from '../shared/search/hotelItem';
import { FromPrice, HotelRow } from '../shared/search/HotelRow';
import { NoHotels } from '../shared/search/NoHotels';
import { stayParam } from '../shared/stay/stayParams';

function supplierHotels(context: ScreenContext, cityCode: Id, { from, to }: Stay) {
  const { appStore, navigator } = context;
  const hotels = new Pager(context, {
    ask: (api, page) =>
      api.post(BaseUrl + JieLvListUrl, { ...(cityCode !== '' && { cityCode }), page, memberId: appStore.id || 0 }),
    end: pageEnd.empty,
    rows: ({ list }) => asRecords(list).map(readHotelItem),
    keyOf: ({ hotelId }) => hotelId,
  });
  const open = ({ hotelId }: HotelItem) => navigator.push('hotelDetail', { hotelId, startDate: from, endDate: to });
  return { hotels, open, start: hotels.load };
}

/** Rooms that an outside supplier sells cheaply. Only links lead here. */
export const SupplierHotelsScreen = defineScreen({
  params: { address: (value: unknown) => asId(asRecord(value).id), startDate: param.text(), endDate: param.text() },
  model: (context, { address, startDate, endDate }) => supplierHotels(context, address, stayParam(startDate, endDate)),
  view: ({ model }) => (
    <Page title="捷旅特价房">
      <PagedList
        pager={model.hotels}
        empty={<NoHotels />}
        renderRow={(hotel) => (
          <HotelRow
            {...hotel}
            picture={hotel.image}
            place={hotel.address}
            price={<FromPrice amount={hotel.vipPrice} />}
            onPress={() => model.open(hotel)}
          />
        )}
      />
    </Page>
  ),
});
