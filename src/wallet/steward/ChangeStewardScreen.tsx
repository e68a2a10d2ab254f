import { StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Avatar } from '../../components/base/Avatar';
import { KeyboardScroll } from '../../components/base/KeyboardScroll';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { FormRow } from '../../components/forms/FormRow';
import { color, room } from '../../components/kit/theme';
import { Question } from '../../components/overlay/Question';
import { Dialog } from '../../components/overlay/Sheet';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { ChangeStewardModel, type OnStewardChange } from './ChangeStewardModel';

export const ChangeStewardScreen = defineScreen({
  params: { done: param.callback<OnStewardChange>() },
  model: (context, { done }) => new ChangeStewardModel(context, done),
  view: ({ model }) => (
    <Page title="绑定我的专属管家">
      <View style={styles.page}>
        <KeyboardScroll>
          <Card flush>
            <FormRow placeholder="请输入邀请人Quilo号(选填)" value={model.recode} onChangeText={model.setRecode} />
          </Card>
          <PrimaryButton title="绑定" style={styles.button} onPress={() => void model.look()} />
        </KeyboardScroll>
        <LoadingView isShow={model.requesting.busy} />
      </View>
      <Dialog visible={model.found !== undefined} onClose={model.cancel}>
        <Question
          answers={[
            { title: '取消', quiet: true, onPress: model.cancel },
            { title: '绑定', onPress: () => void model.bind() },
          ]}
        >
          <View style={styles.steward}>
            <AppText size="title">您将绑定管家</AppText>
            <Avatar source={model.found?.avatar} size={64} />
            <AppText size="body" bold numberOfLines={1}>
              {model.found?.name}
            </AppText>
            <AppText size="note" tone="soft">{`Quilo号:${model.found?.reCode ?? ''}`}</AppText>
          </View>
        </Question>
      </Dialog>
    </Page>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  button: { marginHorizontal: room.m, marginTop: room.m },
  steward: { alignItems: 'center', gap: room.s },
});
