import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Picture } from '../../components/base/Picture';
import { WheelSheet } from '../../components/forms/WheelSheet';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { AddressSheet } from '../../components/regions/AddressSheet';
import { LoadingView } from '../../components/states/LoadingView';
import { DisconnectEmpty, NoDataView } from '../../components/states/NoDataView';
import { defineScreen } from '../../core/screen/defineScreen';
import { InfoBlock, InfoRow } from './InfoRow';
import { genders, type MemberRecord } from './MemberInfoStore';
import { ProfileModel } from './ProfileModel';

export const ProfileScreen = defineScreen({
  model: (context) => new ProfileModel(context),
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title="个人资料" />
      <View style={styles.body}>
        <Content model={model} />
        <LoadingView isShow={model.store.isFetching} />
      </View>
    </View>
  ),
});

const Content = observer(function Content({ model }: { model: ProfileModel }) {
  const { isFetching, memberRecord } = model.store;
  if (memberRecord) return <Rows model={model} member={memberRecord} />;
  if (isFetching) return null;
  if (model.isLogin) return <DisconnectEmpty onPress={model.reload} />;
  return <NoDataView text="请先登录" buttonStyle={{ title: '登录', onPress: model.logIn }} />;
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
  page: { flex: 1, backgroundColor: color.page },
  body: { flex: 1 },
  avatar: { width: 48, height: 48, marginVertical: 10, borderRadius: 24 },
});
