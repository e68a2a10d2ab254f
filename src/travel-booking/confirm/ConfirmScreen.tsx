import { observer } from 'mobx-react-lite';

import { Scroll } from '../../components/base/Scroll';
import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { SumLine } from '../../components/cards/Sums';
import { Tip } from '../../components/cards/Tip';
import { PayFoot } from '../../components/pay/PayFoot';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { plainYuan } from '../../core/util/money';
import { asId, asRecord, asRecords, asText } from '../../core/util/read';
import { PriceSheet } from '../shared/PriceSheet';
import { SingleRoomCard } from '../shared/SingleRoomCard';
import { readTourist } from '../shared/tourist';
import { TravellerLines } from '../shared/TravellerLines';
import { hasSingleRoom } from '../shared/tourPrice';
import { tripParams } from '../shared/trip';
import { TripCard } from '../shared/TripCard';
import { ConfirmModel } from './ConfirmModel';
import { Deductions } from './Deductions';

const readTourists = (value: unknown) => asRecords(value).map(readTourist);

function readLinkMan(value: unknown) {
  const { name, phone, email } = asRecord(value);
  return { name: asText(name), phone: asText(phone), email: asText(email) };
}

export const ConfirmScreen = defineScreen({
  params: {
    ...tripParams,
    dayNum: param.number(),
    adultOutManArray: readTourists,
    childrenOutManArray: readTourists,
    linkMan: readLinkMan,
    item: asRecord,
    couponId: asId,
    mcid: asId,
    typeid: asId,
  },
  model: (context, params) => new ConfirmModel(context, params),
  view: ({ model }) => (
    <Page title="信息确认">
      <Content model={model} />
      <LoadingView isShow={model.creating.busy} />
    </Page>
  ),
});

const Content = observer(function Content({ model }: { model: ConfirmModel }) {
  const { booking, off, payable } = model;
  const { outDate, title, dayNum, adultOutManArray, childrenOutManArray, linkMan } = booking;
  return (
    <>
      <Scroll>
        <Tip>* 提示：一旦确认支付则不支持退款</Tip>
        <TripCard departDate={outDate?.departDate ?? ''} title={title} days={dayNum} />
        <Card flush title="出行人">
          <TravellerLines adults={adultOutManArray} young={childrenOutManArray} />
        </Card>
        <Card title="联系人信息">
          <SumLine label="姓名：" value={linkMan.name} />
          <SumLine label="联系电话:" value={linkMan.phone} />
          <SumLine label="邮箱:" value={linkMan.email} />
        </Card>
        <Deductions model={model} />
        {hasSingleRoom(booking) ? <SingleRoomCard price={outDate?.roomChargePrice} /> : null}
      </Scroll>
      <PayFoot
        label="总计："
        amount={plainYuan(payable)}
        detail={(sheet) => (
          <PriceSheet
            {...sheet}
            departure={outDate}
            adultCount={booking.adultCount}
            childrenCount={booking.childrenCount}
            more={[
              ['Mirel币抵扣', `¥${plainYuan(off.coins)}`],
              ['zav抵扣', `¥${plainYuan(off.stamps)}`],
              ['应付金额', `¥${plainYuan(payable)}`],
            ]}
          />
        )}
      >
        <PrimaryButton title="去付款" busy={model.creating.busy} onPress={() => void model.pay()} />
      </PayFoot>
    </>
  );
});
