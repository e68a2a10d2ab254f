import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { __IOS__ } from '../../core/env/device';
import { useNavigator, useServices } from '../../core/screen/contexts';
import { AppText } from '../base/AppText';
import { Touch } from '../base/Touch';
import { width } from '../kit/sizes';
import { color, type } from '../kit/theme';

type Props = { secondButtonText: string; secondButtonPressed: () => void };

/** Floats over the lower right of a page: the page's own invitation and, for visitors, the login above it. */
export const LoginJoinBar = observer(function LoginJoinBar({ secondButtonText, secondButtonPressed }: Props) {
  const { isLogin } = useServices().appStore;
  const navigator = useNavigator();
  return (
    // It hangs from its top, which moves so that the second button stays where it is.
    <View style={[styles.bar, { height: isLogin ? top - loginHeight : top }]} pointerEvents="box-none">
      {isLogin ? null : (
        <Touch style={styles.login} onPress={() => navigator.push('login', {}, 'bottom')}>
          <AppText style={styles.loginText}>登录</AppText>
        </Touch>
      )}
      <Touch style={styles.second} onPress={secondButtonPressed}>
        <AppText style={styles.secondText}>{secondButtonText}</AppText>
      </Touch>
    </View>
  );
});

const top = (__IOS__ ? 0.4333 : 0.48) * width + 10;
const loginHeight = 0.103 * width;

const styles = StyleSheet.create({
  bar: { position: 'absolute', right: 15, bottom: 0, alignItems: 'flex-end' },
  login: {
    width: 0.187 * width,
    height: loginHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: loginHeight / 2,
    backgroundColor: color.card,
    boxShadow: '0 2px 8px rgba(0,0,0,0.18)',
  },
  loginText: { ...type.body, color: color.text },
  second: {
    width: 0.386 * width,
    height: 0.133 * width,
    marginTop: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 0.0665 * width,
    backgroundColor: color.buy,
  },
  secondText: { ...type.body, fontWeight: '600', color: color.white },
});
