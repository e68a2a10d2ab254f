/*
 * Tells the payer that the record was handed in and is waiting for review. The arrow in the bar
 * and the button share one `leave`, so both ways out end at the same place.
 */
import { StyleSheet } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { Page } from '../../components/bars/Page';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { room } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { Notice } from '../../components/states/Notice';

export const TransferReviewScreen = defineScreen({
  // Goes to the shell and not one page back, where the form that was just sent still lies under
  // this page.
  model: ({ navigator }) => ({ leave: navigator.backToShell }),
  view: ({ model: { leave } }) => (
    <Page bar={<NavBar title="PayPal支付" onBackPress={leave} />}>
      <Notice
        picture={require('../../resource/imgs/member/review.png') as number}
        title="您付款记录已经提交，预计1个工作日审核完毕，敬请期待"
      >
        <PrimaryButton title="确认" style={styles.button} onPress={leave} />
      </Notice>
    </Page>
  ),
});

const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginTop: room.xl } });
