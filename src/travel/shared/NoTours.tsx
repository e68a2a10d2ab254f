import { StyleSheet, View } from 'react-native';

import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { useNavigator } from '../../core/screen/contexts';

/** Nothing fits, but a journey can be made to order. */
export function NoTours() {
  const navigator = useNavigator();
  return (
    <View style={styles.view}>
      <Picture source={require('../../resource/imgs/travel/noTours.png') as number} style={styles.picture} />
      <AppText size="body" bold style={styles.text}>
        很抱歉,没有符合条件的线路产品
      </AppText>
      <PrimaryButton kind="second" title="别灰心,找定制老师,定制专属线路 >" onPress={() => navigator.push('customTourFirst')} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: room.xxl,
  },
  picture: { width: 150, height: 150 },
  text: { marginTop: room.l, marginBottom: room.xl },
});
