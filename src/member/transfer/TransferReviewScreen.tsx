import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { Notice } from '../frame/Notice';

export const TransferReviewScreen = defineScreen({
  model: ({ navigator }) => ({ onJump: navigator.backToShell }),
  view: ({ model: { onJump } }) => (
    <View>
      <NavBar title="PayPal支付" onBackPress={onJump} />
      <Notice
        picture={require('../../resource/imgs/member/review.png') as number}
        title="您付款记录已经提交，预计1个工作日审核完毕，敬请期待"
      >
        <PrimaryButton title="确认" style={styles.button} onPress={onJump} />
      </Notice>
    </View>
  ),
});

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: room.xl } });
