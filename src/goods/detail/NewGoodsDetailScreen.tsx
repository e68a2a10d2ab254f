import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { Picture } from '../../components/base/Picture';
import { color } from '../../components/kit/theme';
import { BottomSheet } from '../../components/overlay/Sheet';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import { DetailPage } from '../shared/detailFrame/DetailPage';
import { AddressRow, DetailRow, DetailRows } from '../shared/detailFrame/DetailRow';
import { GoodsDetailFrame } from '../shared/detailFrame/GoodsDetailFrame';
import { GoodsHtml } from '../shared/detailFrame/GoodsHtml';
import { GoodsTitle } from '../shared/detailFrame/GoodsTitle';
import { Recommendations } from '../shared/detailFrame/Recommendations';
import { SectionTitle } from '../shared/detailFrame/SectionTitle';
import type { GoodsDetail } from '../shared/goodsRecord';
import { GoodsSpecModal } from '../specSheet/GoodsSpecModal';
import { BottomBar } from './BottomBar';
import { GoodsDetailModel } from './GoodsDetailModel';
import { PriceBlock } from './PriceBlock';
import { ShareControl } from './ShareControl';

export const NewGoodsDetailScreen = defineScreen({
  params: {
    id: param.text(),
    skuId: param.text(),
    activityId: param.text(),
    goodsIsFlash: param.flag(),
    isBuy: param.number(),
    comeFromFree: param.flag(),
  },
  model: (context, params) => new GoodsDetailModel(context, params),
  view: ({ model }) => (
    <GoodsDetailFrame page={model.page} onRetry={model.start}>
      {(goods) => (
        <>
          <DetailPage
            pictures={goods.banner}
            share={{ light: <ShareIcon model={model} light />, dark: <ShareIcon model={model} /> }}
            hasTopButton
            sections={[
              { content: <Goods model={model} goods={goods} /> },
              { tab: '详情', content: <Recommendations goods={goods.recommend} /> },
              { content: <Description html={goods.goodContent} /> },
            ]}
            bottomBar={<BottomBar model={model} goods={goods} />}
          />
          <BottomSheet visible={model.sheet !== undefined} onClose={model.sheet?.close}>
            {model.sheet ? <GoodsSpecModal model={model.sheet} /> : null}
          </BottomSheet>
        </>
      )}
    </GoodsDetailFrame>
  ),
});

type GoodsProps = { model: GoodsDetailModel; goods: GoodsDetail };

const Goods = observer(function Goods({ model, goods }: GoodsProps) {
  const isFree = goods.goodFreight === ' 免运费';
  return (
    <>
      <PriceBlock model={model} />
      <GoodsTitle goods={goods} />
      <DetailRows>
        <DetailRow label="规格 " value={model.specText || '请选择规格 数量 '} arrow onPress={model.chooseSpec} />
        <AddressRow label="送至  " place={model.sku.place} />
        <DetailRow label="运费 " value={goods.goodFreight} arrow={!isFree} />
      </DetailRows>
    </>
  );
});

function Description({ html }: { html: string }) {
  return (
    <View style={styles.description}>
      <SectionTitle title="  产品详情" />
      <GoodsHtml html={html} />
    </View>
  );
}

function ShareIcon({ model, light = false }: { model: GoodsDetailModel; light?: boolean }) {
  return (
    <ShareControl share={model.share} style={styles.share}>
      {light ? (
        <Picture source={require('../../resource/imgs/goods/shareLight.png') as number} style={styles.light} />
      ) : (
        <Picture source={require('../../resource/imgs/goods/share.png') as number} style={styles.dark} />
      )}
    </ShareControl>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 10, backgroundColor: color.card },
  share: { marginRight: 12 },
  light: { width: 32, height: 32 },
  dark: { width: 20, height: 20 },
});
