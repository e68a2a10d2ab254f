import { SHARE_TYPE } from '../../components/share/shareCodes';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { ChannelPage } from '../shared/channelId';
import { MallPage } from '../shared/MallPage';
import { channelCard, mallShare } from '../shared/mallShare';
import { ChannelGoods } from './ChannelGoods';
import { channelOf, jdChannel } from './channels';
import { ChannelTabs } from './ChannelTabs';
import { channelTypes } from './channelTypes';

type Category = { id: string; name: string; wanted: string };

const shareGlobalBuy = (context: ScreenContext, { id, name }: Category) =>
  mallShare(context, {
    ...channelCard('allEarth'),
    path: ({ uid, code }) =>
      `/page/Dovuzuvi/pages/Monastery/Monastery?parentTypeId=${id}&name=${name}` +
      `&url=/mall/allEarthList&typePage=quanqiugou&uid=${uid}&reCode=${code}`,
    poster: SHARE_TYPE.SP_QUANQIU,
  });

/** A category of a partner shop or of the global buy. */
export const ChannelGoodsScreen = defineScreen({
  params: { goodTypeId: param.text(), goodTypeName: param.text(), redirectType: param.number(), goodsSubId: param.text() },
  model: (context, { goodTypeId, goodTypeName, redirectType, goodsSubId }) => {
    const channel = channelOf(redirectType);
    const category = { id: goodTypeId, name: goodTypeName, wanted: goodsSubId };
    const types = channelTypes(context, { channel, parent: goodTypeId, wanted: goodsSubId });
    const share = redirectType === ChannelPage.globalBuy ? shareGlobalBuy(context, category) : undefined;
    return { channel, category, types, share, load: types.load };
  },
  view: ({ model: { channel, category, types, share } }) => (
    <MallPage title={category.name} share={share}>
      <ChannelTabs
        loader={types}
        renderGoods={({ id }, picture) => <ChannelGoods channel={channel} parent={category.id} type={id} picture={picture} />}
      />
    </MallPage>
  ),
});

/** A group of the JD catalogue. */
export const JingDongScreen = defineScreen({
  params: { goodsTypeId: param.text(), goodsTypeName: param.text(), goodsSubId: param.text() },
  model: (context, { goodsTypeId, goodsTypeName, goodsSubId }) => {
    const types = channelTypes(context, { channel: jdChannel, parent: goodsTypeId, wanted: goodsSubId });
    return { types, parent: goodsTypeId, name: goodsTypeName, load: types.load };
  },
  view: ({ model: { types, parent, name } }) => (
    <MallPage title={name}>
      <ChannelTabs
        loader={types}
        renderGoods={({ id }) => <ChannelGoods inLines channel={jdChannel} parent={parent} type={id} picture="" />}
      />
    </MallPage>
  ),
});
