/*
 * Lets a new member name the inviter whose steward they want, or pass on to the default one. The
 * route params are the phone step's values, which the model keeps for its request. The button and
 * the link lead to that same request.
 */
import { StyleSheet, View } from 'react-native';

import { ActionBar } from '../../components/bars/ActionBar';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { Field } from '../form/Field';
import { FormPage } from '../form/FormPage';
import { SubmitButton } from '../form/SubmitButton';
import { readMapId } from '../login/mapId';
import { TextLink } from '../form/TextLink';
import { BindStewardModel } from './BindStewardModel';

export const BindStewardScreen = defineScreen({
  params: { mobile: param.text(), areaCode: param.text(), mapId: readMapId },
  model: (context, params) => new BindStewardModel(context, params),
  // One latch drives `busy`, so the page looks the same whether the member binds or skips.
  view: ({ model }) => (
    <FormPage busy={model.binding.busy} bar={<ActionBar title="绑定我的专属管家" borderBottomColor={color.clear} />}>
      <Field placeholder="请输入邀请人Quilo号(选填)" value={model.recode} onChangeText={model.setRecode} />
      <SubmitButton title="绑定" onPress={model.bind} />
      <View style={styles.skip}>
        <TextLink title="暂时跳过，您将绑定默认管家" ink={color.hint} onPress={model.skip} />
      </View>
    </FormPage>
  ),
});

/**
 * `flex: 1` takes the height left under the button, and `flex-end` sets the link at its bottom.
 */
const styles = StyleSheet.create({
  skip: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
