/*
 * Shows the member's record as rows, with a wheel for the gender and a sheet for the region.
 * `LoadFrame` hands the loaded record to `Profile`. A tap sets `model.sheet`, which holds one name
 * at a time, so the two sheets cannot be open together; what is confirmed goes back to the model
 * to be saved.
 */
import { observer } from 'mobx-react-lite';

import { Scroll } from '../../components/base/Scroll';
import { Avatar } from '../../components/base/Avatar';
import { Card } from '../../components/cards/Card';
import { Row, Rows } from '../../components/cards/Row';
import { WheelSheet } from '../../components/forms/WheelSheet';
import { AddressSheet } from '../../components/regions/AddressSheet';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import type { MemberRecord } from '../../core/session/memberRecord';
import { genders } from '../../core/util/genders';
import { ProfileModel } from './ProfileModel';

export const ProfileScreen = defineScreen({
  model: (context) => new ProfileModel(context),
  view: ({ model }) => (
    <LoadFrame loader={model.member} title="个人资料">
      {(member) => <Profile model={model} member={member} />}
    </LoadFrame>
  ),
});

/**
 * An observer of its own, because it reads the model in its own render, outside that of the `view`
 * above.
 */
const Profile = observer(function Profile({ model, member }: { model: ProfileModel; member: MemberRecord }) {
  // Gender and region come from the model, so a choice shows before it is saved; the other rows
  // read the record. The wheel works by position: confirming the third entry gives `[2]` and calls
  // `chooseGender(2)`.
  return (
    <Scroll>
      <Card flush>
        <Rows>
          <Row title="个人头像" value={<Avatar source={member.avatar} size={44} />} />
          <Row title="姓名" value={member.name} />
          <Row title="昵称" value={member.nickName} onPress={model.editNickname} />
          <Row title="手机号" value={member.mobile} />
          <Row title="性别" value={model.genderText} onPress={() => model.open('gender')} />
          <Row title="所在地区" value={model.address} onPress={() => model.open('region')} />
        </Rows>
      </Card>
      <WheelSheet
        visible={model.sheet === 'gender'}
        columns={[genders]}
        selected={[model.currentGender]}
        confirmTitle="确认"
        onConfirm={([sex = 0]) => void model.chooseGender(sex)}
        onClose={model.close}
      />
      <AddressSheet
        visible={model.sheet === 'region'}
        maxLevel={3}
        onAddressSelected={(regions) => void model.chooseRegion(regions)}
        onClose={model.close}
      />
    </Scroll>
  );
});
