import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { width } from '../../components/kit/sizes';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';

export const TransferReviewScreen = defineScreen({
  model: ({ navigator }) => ({ onJump: navigator.backToShell }),
  view: ({ model: { onJump } }) => (
    <View style={styles.page}>
      <NavBar title="PayPal支付" onBackPress={onJump} />
      <View style={styles.content}>
        <Picture source={require('../../resource/imgs/member/review.png') as number} style={styles.picture} />
        <AppText style={styles.text}>您付款记录已经提交，预计1个工作日审核完毕，敬请期待</AppText>
        <PrimaryButton title="确认" style={styles.button} onPress={onJump} />
      </View>
    </View>
  ),
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  content: { alignItems: 'center', paddingHorizontal: 32, paddingTop: 72 },
  picture: { width: width * 0.248, height: width * 0.248 },
  text: { marginTop: 24, fontSize: 15, lineHeight: 24, textAlign: 'center', color: color.soft },
  button: { alignSelf: 'stretch', marginTop: 40 },
});
