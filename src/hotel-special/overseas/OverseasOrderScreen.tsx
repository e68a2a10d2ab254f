import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { Card } from '../../components/cards/Card';
import { ChoiceSheet } from '../../components/filters/ChoiceSheet';
import { ChoiceRow } from '../../components/forms/FormRow';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { StayRow } from '../../components/stay/StayRow';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { RoomCountSheet } from '../../hotel/shared/booking/RoomCountSheet';
import { stayParam } from '../../hotel/shared/stay/stayParams';
import { bookableDays } from '../../hotel/shared/stay/bookableDays';
import { OverseasOrderModel } from './OverseasOrderModel';
import { noOverseasCoupon, type OverseasCoupon } from './overseasQuote';
import { atLeastOne, couple } from './party';
import { PassportFields } from './PassportFields';
import { areas } from './PassportForm';

const bedNote = '如果床型为“大/双床”、“一张大床或两张单人床“等多种床型，则最终床型将由酒店决定';
const noWayBack = '预定后不能取消或者更改，如果您未按预定日期入住或者是提前退房，将不退任何费用';

export const OverseasOrderScreen = defineScreen({
  params: {
    hotelId: asId,
    hotelName: param.text(),
    cityId: asId,
    arrivalDate: param.text(),
    departureDate: param.text(),
    adults: atLeastOne(couple.adults),
    childAges: param.text(),
    productId: asId,
    rpType: asId,
  },
  model: (context, { arrivalDate, departureDate, ...params }) =>
    new OverseasOrderModel(context, { ...params, stay: stayParam(arrivalDate, departureDate, bookableDays.abroad.usual()) }),
  view: ({ model }) => {
    const { quote, form, roomCount, coupon, price, params, booking } = model;
    return (
      <LoadFrame loader={quote} title={params.hotelName}>
        {({ productName, maxPersonNum, notice, coupons, left, save }) => (
          <View style={styles.page}>
            <KeyboardScroll>
              <Card>
                <AppText size="title" style={styles.name}>
                  {productName}
                </AppText>
                <StayRow stay={params.stay} heads={['入住：', '离店：']} note="当地时间" />
                <AppText size="note" tone="warning" style={styles.tip}>
                  <AppText bold>重要提示：</AppText>
                  {bedNote}
                </AppText>
              </Card>
              <Card>
                <AppText size="body" bold>
                  不可取消
                </AppText>
                <AppText size="note" tone="soft">
                  {noWayBack}
                </AppText>
              </Card>
              <Card flush title="酒店提示">
                {notice ? (
                  <AppText size="note" tone="soft" style={styles.notice}>
                    {notice}
                  </AppText>
                ) : null}
                <ChoiceRow
                  wide
                  label="房间数"
                  value={`${roomCount}间 可住${roomCount * maxPersonNum}成人`}
                  onPress={() => model.show('rooms')}
                />
              </Card>
              <PassportFields form={form} onArea={() => model.show('area')} />
              <Card flush>
                <ChoiceRow
                  wide
                  label="优惠券："
                  value={<Tag look="line">{coupon?.name ?? `${coupons.length}张可用`}</Tag>}
                  onPress={coupons.length ? () => model.show('coupon') : undefined}
                />
              </Card>
            </KeyboardScroll>
            <PageFoot amount={price} note={save ? `已减：￥${save}元` : undefined}>
              <PrimaryButton title="提交订单" busy={booking.busy} onPress={() => void model.submit()} />
            </PageFoot>
            <LoadingView isShow={quote.busy && !quote.isRenewing} />
            <Choices model={model} coupons={coupons} left={left} />
          </View>
        )}
      </LoadFrame>
    );
  },
});

type ChoicesProps = { model: OverseasOrderModel; coupons: readonly OverseasCoupon[]; left: number };

/** What is chosen from sheets: rooms, a coupon, the area of the phone number. */
const Choices = observer(function Choices({ model, coupons, left }: ChoicesProps) {
  const { form, roomCount, coupon, sheet } = model;
  const close = () => model.show(undefined);
  return (
    <>
      <RoomCountSheet visible={sheet === 'rooms'} count={roomCount} most={left} onPick={model.pickRooms} onClose={close} />
      <ChoiceSheet
        title="优惠券"
        visible={sheet === 'coupon'}
        options={[...coupons, noOverseasCoupon]}
        nameOf={(one) => (one === noOverseasCoupon ? one.name : `${one.name}  ${one.count}张`)}
        isChosen={({ cid }) => cid === (coupon ?? noOverseasCoupon).cid}
        onPick={model.pickCoupon}
        onClose={close}
      />
      <ChoiceSheet
        title="国家或者地区"
        visible={sheet === 'area'}
        options={areas}
        nameOf={({ title, prefix }) => `${title} ${prefix}`}
        isChosen={(area) => area === form.area}
        onPick={(area) => {
          form.pickArea(area);
          close();
        }}
        onClose={close}
      />
    </>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  name: { marginBottom: room.s },
  tip: { marginTop: room.m },
  notice: { paddingHorizontal: room.l, paddingBottom: room.s },
});
