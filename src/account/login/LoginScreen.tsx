/*
 * Draws the landing page of the login: a back button, the logo, the login buttons and the link to
 * the service agreement over a background picture. LoginModel decides what is offered and receives
 * the presses. Its isInstalled brings in the WeChat button, and its isRequesting puts the loading
 * view over the page while the server answers.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { BackButton, rowHeight } from '../../components/bars/BarFrame';
import { fill } from '../../components/kit/fill';
import { color, room, type } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { IMAGE_LOGIN } from '../../core/env/editions';
import { defineScreen } from '../../core/screen/defineScreen';
import { AgreementLink } from './agreement/AgreementLink';
import { LoginModel } from './LoginModel';

export const LoginScreen = defineScreen({
  model: (context) => new LoginModel(context),
  view: LoginView,
});

/**
 * The phone button has the main look when it stands alone and the second look beside WeChat's, so
 * one button leads in either case. Until the model knows that WeChat is installed, the phone
 * button stands alone.
 */
function LoginView({ model }: { model: LoginModel }) {
  // The insets keep the bar and the buttons clear of the device's edges: with a bottom inset of 34
  // the space under the buttons is 56 + 34 = 90.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={styles.page}>
      <Picture
        source={require('../../resource/imgs/account/loginBackground.png') as number}
        contentFit="fill"
        style={styles.background}
      />
      <View style={[styles.bar, { marginTop: top }]}>
        <BackButton />
      </View>
      <View style={styles.brand}>
        <Picture source={IMAGE_LOGIN()} contentFit="contain" style={styles.logo} />
      </View>
      <View style={[styles.ways, { paddingBottom: 56 + bottom }]}>
        {model.isInstalled ? (
          <PrimaryButton kind="green" title="微信授权登录" style={styles.way} onPress={model.logInByWeChat} />
        ) : null}
        <PrimaryButton
          title="手机号登录"
          kind={model.isInstalled ? 'second' : 'main'}
          style={styles.way}
          onPress={model.logInByPhone}
        />
        <View style={styles.agreement}>
          <AppText style={styles.note}>登录即代表你已同意我们的</AppText>
          <AgreementLink underline />
        </View>
      </View>
      <LoadingView isShow={model.isRequesting} />
    </View>
  );
}

/**
 * brand takes the height that the bar and the buttons leave, which centres the logo and holds the
 * buttons at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  background: fill,
  bar: { height: rowHeight, justifyContent: 'center' },
  brand: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 125, height: 140 },
  ways: { paddingHorizontal: 36 },
  way: { marginBottom: room.l },
  agreement: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: 8 },
  note: { ...type.note, color: color.soft },
});
