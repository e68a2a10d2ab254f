/*
 * Shows the form on which a member exchanges a voucher for a hotel night. The route parameters
 * become a FreeHotelOrderModel. LoadFrame waits for the model's vouchers and hands their count to
 * the form, so the fields and the button belong to a loaded reply. Guest edits go into
 * model.guests, and the button calls submit on the same model, which therefore sees what was
 * typed.
 */
import { PageFoot } from '../../components/bars/PageFoot';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Tag } from '../../components/base/Tag';
import { ChoiceRow } from '../../components/forms/FormRow';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { asId } from '../../core/util/read';
import { CancelRules } from '../shared/booking/CancelRules';
import { BookedRoomCard } from '../shared/booking/BookedRoomCard';
import { GuestFields } from '../shared/booking/GuestFields';
import { stayParam } from '../shared/stay/stayParams';
import { FreeHotelOrderModel } from './FreeHotelOrderModel';

export const FreeHotelOrderScreen = defineScreen({
  params: {
    hotelId: asId,
    hotelName: param.text(),
    roomName: param.text(),
    arrivalDate: param.text(),
    departureDate: param.text(),
  },
  // The two date texts are taken out of the parameters and joined into one stay, so the model
  // receives hotelId, hotelName, roomName and stay, with no loose dates beside them.
  model: (context, { arrivalDate, departureDate, ...params }) =>
    new FreeHotelOrderModel(context, { ...params, stay: stayParam(arrivalDate, departureDate) }),
  view: ({ model }) => (
    <LoadFrame loader={model.vouchers} title="订单填写">
      {({ count }) => (
        <>
          <KeyboardScroll>
            <BookedRoomCard {...model.params} planName="免费兑换" />
            <GuestFields guests={model.guests}>
              <ChoiceRow wide label="兑换券：" value={<Tag>{`${count}张可用`}</Tag>} />
            </GuestFields>
            <CancelRules text="兑换完成后不可取消" />
          </KeyboardScroll>
          <PageFoot amount={0}>
            <PrimaryButton title="提交订单" busy={model.sending.busy} onPress={() => void model.submit()} />
          </PageFoot>
        </>
      )}
    </LoadFrame>
  ),
});
