import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { AppText } from '../../components/base/AppText';
import { Picture } from '../../components/base/Picture';
import { Touch } from '../../components/base/Touch';
import { width } from '../../components/kit/sizes';
import { color, memberColor } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { BaseUrl } from '../../core/api/hosts';
import { getVipShopList } from '../../core/api/mainPaths';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { MallPage } from '../shared/MallPage';
import { mallShare, promotionCard } from '../shared/mallShare';
import { px } from './px';

function readPage({ data }: Json) {
  const { backGround, goodsList } = asRecord(data);
  const { upImg, downImg, upMes, downMes } = asRecord(backGround);
  return {
    top: asText(upImg),
    ground: asText(downImg),
    notes: [asText(upMes), asText(downMes)].filter(Boolean),
    groups: asRecords(goodsList).map(({ title, goodsInfo }) => ({
      title: asText(title),
      goods: asRecords(goodsInfo).map(({ goodsId, goodsImg }) => ({ id: asText(goodsId), picture: asText(goodsImg) })),
    })),
  };
}

const visit = '会员商品列表';

function memberGoods(context: ScreenContext, title: string) {
  context.life.visit(visit);
  const page = new Loader(context, { ask: (api) => api.post(BaseUrl + getVipShopList), read: readPage });
  const share = mallShare(context, {
    ...promotionCard(1),
    path: ({ code, uid }) => `page/Dovuzuvi/pages/HotStyle/HotStyle?reCode=${code}&typeId=2150&uid=${uid}`,
  });
  const open = (id: string) => context.navigator.open({ redirectType: 3, id });
  return { title: title || '会员省钱购', page, share, open, load: page.load };
}

/** Goods for members: pictures on one tall picture, which has its places for them. */
export const MemberGoodsScreen = defineScreen({
  params: { title: param.text(), name: param.text() },
  model: (context, { title, name }) => memberGoods(context, title || name),
  view: ({ model: { title, page, share, open } }) => (
    <MallPage title={title} share={share}>
      <LoadFrame loader={page} bar={null}>
        {({ top, ground, notes, groups }) => (
          <Scroll style={styles.page} contentContainerStyle={styles.content}>
            <Picture source={ground} placeholder={null} style={styles.ground} />
            <Picture source={top} placeholder={null} style={styles.top} />
            {groups.map((group, index) => (
              <View key={index} style={styles.group}>
                {group.goods.map(({ id, picture }) => (
                  <Touch key={id} accessibilityLabel="商品" activeOpacity={0.9} onPress={() => open(id)}>
                    <Picture source={picture} placeholder={null} style={styles.goods} />
                  </Touch>
                ))}
                {group.title ? <Picture source={group.title} placeholder={null} style={styles.title} /> : null}
              </View>
            ))}
            <View style={styles.notes}>
              {notes.map((note) => (
                <AppText key={note} size="note" style={styles.note}>
                  {note}
                </AppText>
              ))}
            </View>
          </Scroll>
        )}
      </LoadFrame>
    </MallPage>
  ),
});

const topHeight = px(489);
const groundHeight = px(4271);

const styles = StyleSheet.create({
  page: { backgroundColor: color.member },
  content: { minHeight: topHeight + groundHeight },
  top: { width, height: topHeight },
  ground: { position: 'absolute', top: topHeight, width, height: groundHeight },
  group: { paddingTop: px(120), paddingLeft: px(135), gap: px(43) },
  title: { position: 'absolute', top: 0, left: px(109), width: px(626), height: px(178) },
  goods: { width: px(500), height: px(590) },
  notes: { marginTop: px(80), marginBottom: px(40), alignItems: 'center', gap: px(20) },
  note: { color: memberColor.hint },
});
