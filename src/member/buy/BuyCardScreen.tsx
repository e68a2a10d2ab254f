/*
 * Shows one card for sale and lets the member pay for it. The route's two numbers go into a
 * BuyCardModel, and the loaded offer supplies the picture, the name and the price. The choice of
 * pay way and the tap on the pay button both go back to that same model. Its payment state in turn
 * drives the busy button, the loading view and the success dialog.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { room } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { LoadingView } from '../../components/states/LoadingView';
import { PageFoot } from '../../components/bars/PageFoot';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { CardPicture } from '../shared/CardPicture';
import { BuyCardModel } from './BuyCardModel';
import { CardPayWays } from './CardPayWays';
import { SuccessDialog } from './SuccessDialog';

export const BuyCardScreen = defineScreen({
  params: { cardType: param.number(), cardId: param.number() },
  // A missing number or a 0 falls back to 1, since both are falsy: cardType 0 with cardId 7 opens
  // type 1, card 7.
  model: (context, { cardType, cardId }) => new BuyCardModel(context, { cardType: cardType || 1, cardId: cardId || 1 }),
  view: ({ model }) => (
    <>
      <LoadFrame loader={model.offer} title="购卡">
        {({ image, cardName, price }) => (
          <>
            <Scroll contentContainerStyle={styles.content}>
              <CardPicture source={image} style={styles.card} />
              <View style={styles.facts}>
                <AppText size="body" style={styles.name}>
                  卡型：{cardName}
                </AppText>
                <AppText size="body">价格：</AppText>
                <Price amount={price} />
              </View>
              <CardPayWays model={model} />
            </Scroll>
            <PageFoot label="总计：" amount={price}>
              <PrimaryButton title="立即加入" busy={model.payment.busy} onPress={() => void model.onPayTap()} />
            </PageFoot>
            <LoadingView isShow={model.payment.isRequesting} />
          </>
        )}
      </LoadFrame>
      <SuccessDialog visible={model.showsSuccess} onClose={model.closeSuccess} onPress={model.leave} />
    </>
  ),
});

/**
 * The name takes the free width of the row, which pushes the price label and the amount to the
 * right edge. Baseline alignment keeps texts of different sizes on one line.
 */
const styles = StyleSheet.create({
  content: { paddingVertical: 15 },
  card: { margin: 0, marginHorizontal: 15, boxShadow: '0 10px 24px rgba(46,37,33,0.25)' },
  facts: { flexDirection: 'row', alignItems: 'baseline', margin: room.l },
  name: { flex: 1, marginRight: room.m },
});
