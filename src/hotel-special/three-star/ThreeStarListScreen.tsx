import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { Chips } from '../../components/forms/Chips';
import { width } from '../../components/kit/sizes';
import { color, room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { cityParam } from '../../hotel/shared/search/hotelCity';
import { placeOf } from '../../hotel/shared/search/hotelItem';
import { MappedResults } from '../../hotel/shared/search/HotelResults';
import { HotelRow } from '../../hotel/shared/search/HotelRow';
import { KeywordBox, ListBar } from '../../hotel/shared/search/ListBar';
import { StaySheet } from '../../hotel/shared/stay/StaySheet';
import { stayParam } from '../../hotel/shared/stay/stayParams';
import { NightPrice } from './NightPrice';
import { ThreeStarListModel } from './ThreeStarListModel';

export const ThreeStarListScreen = defineScreen({
  params: { address: cityParam, startDate: param.text(), endDate: param.text() },
  model: (context, { address, startDate, endDate }) =>
    new ThreeStarListModel(context, { address, stay: stayParam(startDate, endDate) }),
  view: ({ model }) => {
    const { search, districts } = model;
    return (
      <View style={styles.page}>
        <View style={styles.head}>
          <View style={styles.bar}>
            <ListBar hasMap isOnPicture search={search} onCity={model.chooseCity}>
              <KeywordBox keyword={search.keyword} onPress={model.choosePlace} onClear={search.clearKeyword} />
            </ListBar>
          </View>
          <Touch accessibilityLabel="活动" activeOpacity={1} onPress={model.openBanner}>
            <Picture source={model.picture} placeholder={null} style={styles.picture} />
          </Touch>
        </View>
        {districts.length > 0 || search.pager.state === 'loading' ? (
          <Scroll horizontal showsHorizontalScrollIndicator={false} style={styles.districts} contentContainerStyle={styles.chips}>
            <Chips
              options={districts.map(({ id, title }) => ({ value: id, name: title }))}
              isChosen={(id) => id === search.filters.chosen.districtId}
              onPress={model.onDistrictTap}
            />
          </Scroll>
        ) : null}
        <MappedResults
          search={search}
          most={Infinity}
          onHotel={model.onHotelTap}
          renderRow={(hotel) => (
            <HotelRow
              {...hotel}
              picture={hotel.image}
              kind={hotel.starRate}
              place={placeOf(hotel)}
              tags={hotel.tags.slice(0, 1)}
              price={<NightPrice price={hotel.lowRate} vipPrice={hotel.vipPrice} />}
              onPress={() => model.onHotelTap(hotel)}
            />
          )}
        />
        <StaySheet days={search.days} />
      </View>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  head: { backgroundColor: color.member },
  picture: { width, height: Math.round((width * 310) / 750) },
  // Before the picture, so that the way back comes first for keyboards.
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  // Its room is there before the districts are.
  districts: { flexGrow: 0, minHeight: 48, backgroundColor: color.card },
  chips: { paddingHorizontal: room.m, paddingVertical: room.s },
});
