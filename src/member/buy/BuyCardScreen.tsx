import { ScrollView, StyleSheet, View } from 'react-native';

import { Page } from '../../components/bars/Page';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { width } from '../../components/kit/sizes';
import { color, corner, room } from '../../components/kit/theme';
import { LoadingView } from '../../components/states/LoadingView';
import { PageFoot } from '../../components/bars/PageFoot';
import { Price } from '../../components/base/Price';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { BuyCardModel } from './BuyCardModel';
import { CardPayWays } from './CardPayWays';
import { SuccessOverlay } from './SuccessOverlay';

export const BuyCardScreen = defineScreen({
  params: { cardType: param.number(), cardId: param.number() },
  model: (context, { cardType, cardId }) =>
    new BuyCardModel(context, { cardType: cardType || 1, cardId: cardId || 1 }),
  view: ({ model }) => {
    const { image, cardName, price, payment } = model;
    return (
      <Page title="购卡">
        <View style={styles.page}>
          {model.isFirstRequesting ? null : (
            <>
              <ScrollView contentContainerStyle={styles.content}>
                <Picture source={image} style={styles.card} contentFit="fill" />
                <View style={styles.facts}>
                  <AppText size="body" style={styles.name}>
                    卡型：{cardName}
                  </AppText>
                  <AppText size="body">价格：</AppText>
                  <Price amount={price} />
                </View>
                <CardPayWays model={model} />
              </ScrollView>
              <PageFoot label="总计：" amount={price}>
                <PrimaryButton title="立即加入" busy={payment.busy} onPress={() => void model.onPayTap()} />
              </PageFoot>
            </>
          )}
          <LoadingView isShow={model.isFirstRequesting || payment.isRequesting} />
        </View>
        {model.isBuySuccessed ? <SuccessOverlay onClose={model.closeSuccess} onPress={model.leave} /> : null}
      </Page>
    );
  },
});

const cardWidth = width - 30;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.page },
  content: { paddingVertical: 15 },
  card: {
    alignSelf: 'center',
    width: cardWidth,
    height: cardWidth * 0.57,
    borderRadius: corner.card,
    overflow: 'hidden',
    boxShadow: '0 10px 24px rgba(46,37,33,0.25)',
  },
  facts: { flexDirection: 'row', alignItems: 'baseline', margin: room.l },
  name: { flex: 1, marginRight: room.m },
});
