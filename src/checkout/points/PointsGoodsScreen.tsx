import { StyleSheet, View } from 'react-native';

import { PageFoot } from '../../components/bars/PageFoot';
import { AppText } from '../../components/base/AppText';
import { PrimaryButton } from '../../components/base/PrimaryButton';
import { Card } from '../../components/cards/Card';
import { DetailFrame } from '../../components/detail/DetailFrame';
import { DetailPage } from '../../components/detail/DetailPage';
import { Gallery } from '../../components/detail/Gallery';
import { ServerHtml } from '../../components/html/ServerHtml';
import { color, room } from '../../components/kit/theme';
import { ShareButton } from '../../components/share/ShareButton';
import { ShareSheets } from '../../components/share/ShareSheets';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { coinName } from './pointsGoods';
import { PointsGoodsModel } from './PointsGoodsModel';

export const PointsGoodsScreen = defineScreen({
  params: { goodId: param.text() },
  model: (context, { goodId }) => new PointsGoodsModel(context, goodId),
  view: ({ model }) => (
    <DetailFrame loader={model.goods}>
      {({ name, pictures, priceText, detail, available }) => (
        <>
          <DetailPage
            title={name}
            top={<Gallery pictures={pictures} />}
            actions={<ShareButton share={model.share} />}
            sections={[
              {
                content: (
                  <View style={styles.head}>
                    <AppText size="title">{name}</AppText>
                    <AppText size="figure" tone="price">
                      {priceText}
                    </AppText>
                  </View>
                ),
              },
              {
                content: (
                  <Card flush title="商品详情">
                    <ServerHtml html={detail} scripts />
                  </Card>
                ),
              },
            ]}
            foot={
              <PageFoot>
                <View style={styles.sum}>
                  <AppText size="body">
                    支付：
                    <AppText bold tone="accentText">
                      {priceText}
                    </AppText>
                  </AppText>
                  <AppText size="note" tone="hint">{`余额：${available} ${coinName}`}</AppText>
                </View>
                <PrimaryButton title="立即兑换" onPress={model.exchange} />
              </PageFoot>
            }
          />
          <ShareSheets share={model.share} />
        </>
      )}
    </DetailFrame>
  ),
});

const styles = StyleSheet.create({
  head: { marginBottom: room.m, padding: room.l, gap: room.s, backgroundColor: color.card },
  sum: { flex: 1, paddingLeft: room.xs, gap: 2 },
});
