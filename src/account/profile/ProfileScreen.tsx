import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { WheelSheet } from '../../components/forms/WheelSheet';
import { pictures } from '../../components/kit/pictures';
import { AddressSheet } from '../../components/regions/AddressSheet';
import { LoadFrame } from '../../components/states/LoadFrame';
import { defineScreen } from '../../core/screen/defineScreen';
import { genders, type MemberRecord } from '../../core/session/memberRecord';
import { InfoBlock, InfoRow } from './InfoRow';
import { ProfileModel } from './ProfileModel';

export const ProfileScreen = defineScreen({
  model: (context) => new ProfileModel(context),
  view: ({ model }) => (
    <LoadFrame loader={model.member} title="个人资料">
      {(member) => <Rows model={model} member={member} />}
    </LoadFrame>
  ),
});

const Rows = observer(function Rows({ model, member }: { model: ProfileModel; member: MemberRecord }) {
  return (
    <ScrollView>
      <InfoBlock>
        <InfoRow title="个人头像">
          <Picture
            source={member.avatar}
            placeholder={pictures.defaultAvatar}
            style={styles.avatar}
          />
        </InfoRow>
        <InfoRow title="姓名" value={member.name} />
        <InfoRow title="昵称" value={member.nickName} onPress={model.editNickname} />
        <InfoRow title="手机号" value={member.mobile} />
        <InfoRow title="性别" value={model.genderText} onPress={() => model.showGenders(true)} />
        <InfoRow title="所在地区" value={model.address} onPress={() => model.showRegions(true)} />
      </InfoBlock>
      <WheelSheet
        visible={model.isShowModelGender}
        columns={[genders]}
        selected={[model.currentGender]}
        confirmTitle="确认"
        onConfirm={([sex = 0]) => void model.chooseGender(sex)}
        onClose={() => model.showGenders(false)}
      />
      <AddressSheet
        visible={model.modalVisible}
        maxLevel={3}
        onAddressSelected={(regions) => void model.chooseRegion(regions)}
        onClose={() => model.showRegions(false)}
      />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  avatar: { width: 48, height: 48, marginVertical: 10, borderRadius: 24 },
});
