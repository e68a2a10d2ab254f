import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { fill } from '../../components/kit/fill';
import { color } from '../../components/kit/theme';
import { __IOS__, isIphoneX } from '../../core/env/device';
import { IMAGE_LAUNCH, IMAGE_X_LAUNCH } from '../../core/env/editions';
import { defineScreen } from '../../core/screen/defineScreen';
import { launchScreen } from '../../platform/launchScreen/launchScreen';
import { Guide } from '../later';
import { LaunchPicture } from './LaunchPicture';
import { SplashModel } from './SplashModel';

const placeholdImg = () => launchScreen.picture(isIphoneX ? IMAGE_X_LAUNCH : IMAGE_LAUNCH);

export const SplashScreen = defineScreen({
  model: (context) => new SplashModel(context),
  view: ({ model }) => (
    <View style={styles.page}>
      <LaunchPicture ofEdition={placeholdImg} />
      {model.greeting ? <Picture source={model.greeting} placeholder={null} style={fill} transition={300} /> : null}
      {model.guide.length > 0 ? <Guide pictures={model.guide} placeholder={placeholdImg()} onFinish={model.leave} /> : null}
      {model.canSkip ? <Skip time={model.time} onPress={model.leave} /> : null}
    </View>
  ),
});

function Skip({ time, onPress }: { time: number; onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <Touch hitSlop={8} style={[styles.skip, { top: Math.max(top + 10, __IOS__ ? 34 : 0) }]} onPress={onPress}>
      <AppText style={styles.label}>{`跳过${time}`}</AppText>
    </Touch>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.brand },
  skip: {
    position: 'absolute',
    right: 20,
    width: 60,
    height: 30,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  label: { fontSize: 17, color: color.white },
});
