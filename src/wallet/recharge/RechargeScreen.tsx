/*
 * Shows how many coins are being bought, the ways to pay and the price, and starts the payment.
 * Coin count and order number come in as route parameters and go straight into `RechargeModel`.
 * The list of payment ways, the button and the loading cover all follow the same `model.payment`,
 * so they change together as a payment moves on.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { LargeHeader } from '../../components/bars/LargeHeader';
import { Page } from '../../components/bars/Page';
import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { room } from '../../components/kit/theme';
import { NativePayWays } from '../../components/pay/NativePayWays';
import { LoadingView } from '../../components/states/LoadingView';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { RechargeModel } from './RechargeModel';

/**
 * The route allows both parameters to be left out. The screen opens all the same, and a coin count
 * of 0 or an empty order number is refused by `pay` when the button is tapped.
 */
export const RechargeScreen = defineScreen({
  params: { coin: param.number(), orderNo: param.text() },
  model: (context, { coin, orderNo }) => new RechargeModel(context, coin, orderNo),
  // Two separate signs of work are used: `busy` belongs to the button, `isRequesting` to the cover
  // over the page. The amount in the foot is worked out from the coin count by the model, so a
  // `coin` of 100 shows a total of 50.
  view: ({ model }) => (
    <Page bar={<LargeHeader title="购币" />}>
      <Scroll>
        <Card style={styles.coins}>
          <Picture source={require('../../resource/imgs/wallet/coins.png') as number} style={styles.picture} />
          <View style={styles.line}>
            <AppText size="title">购买</AppText>
            <AppText size="hero" tone="text">
              {model.coin}
            </AppText>
            <AppText size="title">Dovi币</AppText>
          </View>
        </Card>
        <NativePayWays payment={model.payment} />
      </Scroll>
      <PageFoot label="总计：" amount={model.price}>
        <PrimaryButton title="立即支付" busy={model.payment.busy} onPress={() => void model.pay()} />
      </PageFoot>
      <LoadingView isShow={model.payment.isRequesting} />
    </Page>
  ),
});

/**
 * Baseline alignment lets the large number stand on the same line of writing as the smaller words
 * on both sides.
 */
const styles = StyleSheet.create({
  coins: { alignItems: 'center' },
  picture: { width: 180, height: 120 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 6, marginVertical: room.s },
});
