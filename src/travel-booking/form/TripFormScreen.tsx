import { observer } from 'mobx-react-lite';

import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { Row } from '../../components/cards/Row';
import { FormRow } from '../../components/forms/FormRow';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId, asRecord } from '../../core/util/read';
import { FirstLoad } from '../shared/FirstLoad';
import { SingleRoomCard } from '../shared/SingleRoomCard';
import { TravellerLines } from '../shared/TravellerLines';
import { hasSingleRoom } from '../shared/tourPrice';
import { tripParams } from '../shared/trip';
import { TripCard } from '../shared/TripCard';
import { BoardingPoints } from './BoardingPoints';
import { TripFormModel } from './TripFormModel';

export const TripFormScreen = defineScreen({
  params: { ...tripParams, duration: param.number(), departInfo: asRecord, productId: asId },
  model: (context, params) => new TripFormModel(context, params),
  view: ({ model }) => (
    <Page title="填写信息">
      <FirstLoad loader={model.coupon}>
        <Form model={model} />
      </FirstLoad>
    </Page>
  ),
});

const Form = observer(function Form({ model }: { model: TripFormModel }) {
  const { outDate, title, duration, adultCount, childrenCount } = model.params;
  return (
    <>
      <KeyboardScroll>
        <TripCard departDate={outDate?.departDate ?? ''} title={title} days={duration} />
        <Card flush title="选择出行人数" more={`${adultCount}成人 ${childrenCount ? `${childrenCount}儿童` : ''}`}>
          <Row icon="users" title="选择出行人" onPress={model.chooseTravellers} />
          <TravellerLines adults={model.adults} young={model.children} />
        </Card>
        <Contact model={model} />
        {hasSingleRoom(model.params) ? <SingleRoomCard price={outDate?.roomChargePrice} /> : null}
        <BoardingPoints model={model} />
      </KeyboardScroll>
      <PageFoot>
        <PrimaryButton title="下一步" onPress={model.next} />
      </PageFoot>
    </>
  );
});

const Contact = observer(function Contact({ model }: { model: TripFormModel }) {
  const { name, phone, email } = model.linkMan;
  return (
    <Card flush title="联系人信息">
      <FormRow label="姓名：" placeholder="必填" maxLength={20} value={name} onChangeText={(text) => model.type('name', text)} />
      <FormRow
        label="联系电话:"
        placeholder="请输入11位手机号码(必填)"
        keyboardType="phone-pad"
        maxLength={11}
        value={phone}
        onChangeText={(text) => model.type('phone', text)}
      />
      <FormRow
        label="邮箱:"
        placeholder="请输入电子邮箱地址"
        keyboardType="email-address"
        autoCapitalize="none"
        value={email}
        onChangeText={(text) => model.type('email', text)}
      />
    </Card>
  );
});
