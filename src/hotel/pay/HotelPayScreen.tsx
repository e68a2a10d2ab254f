import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { color, room } from '../../components/kit/theme';
import { NativePayWays } from '../../components/pay/NativePayWays';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { plainYuan } from '../../core/util/money';
import { asRecord, asText } from '../../core/util/read';
import { nightsOf } from '../../components/stay/stayDays';
import { BookedRoomCard } from '../shared/BookedRoomCard';
import { PayFoot } from '../../components/pay/PayFoot';
import { PriceDetailSheet } from '../shared/PriceDetailSheet';
import { stayParam } from '../shared/stayParams';
import { readDailyRates } from '../order/bookingQuote';
import { HotelPayModel } from './HotelPayModel';
import { HourlyRoomCard, HourlyRules } from './HourlyRoomCard';

const ordinary = 1;

export const HotelPayScreen = defineScreen({
  params: {
    orderSn: param.text(),
    type: param.number(),
    hotelName: param.text(),
    startDate: param.text(),
    endDate: param.text(),
    roomName: param.text(),
    planName: param.text(),
    roomCount: param.number(1),
    price: param.text(),
    currentCoupon: (value: unknown) => asText(asRecord(value).amount),
    totalDiscountPrice: param.text(),
    discount: param.text(),
    rules: param.text(),
    dailyRates: readDailyRates,
    month: param.text(),
    day: param.text(),
    stayTime: param.text(),
    stayHour: param.text(),
    bedName: param.text(),
    bedType: param.text(),
  },
  model: (context, params) => ({
    params: { ...params, stay: stayParam(params.startDate, params.endDate) },
    pay: new HotelPayModel(context, params.orderSn, { ...params, coupon: params.currentCoupon }),
  }),
  view: ({ model: { params, pay } }) => {
    const { payment, price } = pay;
    const isOrdinary = params.type === ordinary;
    return (
      <View style={styles.page}>
        <NavBar title="选择支付方式" />
        <ScrollView contentContainerStyle={styles.cards}>
          {isOrdinary ? <BookedRoomCard {...params} /> : <HourlyRoomCard {...params} />}
          <NativePayWays payment={payment} title="选择支付方式" />
          {isOrdinary && params.rules ? (
            <Card title="取消规则">
              <AppText size="note" tone="soft">
                {params.rules}
              </AppText>
            </Card>
          ) : null}
          {isOrdinary ? null : <HourlyRules />}
        </ScrollView>
        <PayFoot amount={plainYuan(price.total)} onDetail={() => pay.showDetail(true)}>
          <PrimaryButton title="去支付" busy={payment.busy} onPress={() => void pay.onPayTap()} />
        </PayFoot>
        <PriceDetailSheet
          visible={pay.isShowModel}
          price={price}
          nights={isOrdinary ? nightsOf(params.stay) : 1}
          rooms={params.roomCount}
          dailyRates={params.dailyRates}
          reductions={pay.reductions}
          onClose={() => pay.showDetail(false)}
        />
        <LoadingView isShow={payment.isRequesting} />
      </View>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page }, cards: { paddingTop: room.m } });
