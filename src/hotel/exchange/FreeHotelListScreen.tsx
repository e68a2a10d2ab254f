/*
 * Lists the hotels where a voucher can be exchanged and leads on to their detail pages. The list
 * is loaded once the screen starts, and LoadFrame draws it when it is there. The exchange itself
 * is not made here: a tap opens the ordinary detail page, whose own button leads to the voucher
 * order.
 */
import { StyleSheet } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { List } from '../../components/base/List';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { BaseUrl } from '../../core/api/hosts';
import { FreeHotel } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { asRecords, type Id } from '../../core/util/read';
import { bookableDays } from '../shared/stay/bookableDays';
import { readHotelItem } from '../shared/search/hotelItem';

/** Hotels that take free-room vouchers. */
export const FreeHotelListScreen = defineScreen({
  model: (context) => {
    const hotels = new Loader(context, {
      ask: (api) => api.get(BaseUrl + FreeHotel),
      read: ({ list }) => asRecords(list).map(readHotelItem),
      member: true,
    });
    const open = (hotelId: Id) => {
      // The days are worked out at the tap, so a list left open overnight does not hand over old
      // ones. They come from the voucher rule that the detail page's exchange checks too; the
      // usual ordinary stay can start today, which is too early for a voucher.
      const { from, to } = bookableDays.withVoucher.usual();
      context.navigator.push('hotelDetail', { hotelId, startDate: from, endDate: to });
    };
    // load is handed over as a bare function, so the loader must have it bound.
    return { hotels, open, start: hotels.load };
  },
  // An empty list shows a note in place of rows. Ids are turned into text because the list wants
  // text keys.
  view: ({ model }) => (
    <LoadFrame loader={model.hotels} title="免费兑换">
      {(hotels) => (
        <List
          data={hotels}
          keyExtractor={({ hotelId }) => String(hotelId)}
          ListEmptyComponent={<NoDataView text="暂无列表数据" />}
          contentContainerStyle={styles.list}
          renderItem={({ item: { hotelId, name } }) => (
            <Card style={styles.row}>
              <AppText size="body" bold numberOfLines={2} style={styles.name}>
                {name}
              </AppText>
              <PrimaryButton small title="免费兑换" onPress={() => model.open(hotelId)} />
            </Card>
          )}
        />
      )}
    </LoadFrame>
  ),
});

/**
 * The name gives way to the button and wraps to two lines at most.
 */
const styles = StyleSheet.create({
  list: { paddingTop: room.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: room.m },
  name: { flex: 1 },
});
