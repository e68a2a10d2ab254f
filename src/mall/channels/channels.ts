import { ShopBaseUrl } from '../../core/api/hosts';
import { allEarthListUrl, ShopListURL } from '../../core/api/shopPaths';
import type { Api } from '../../core/request/api';
import type { Outcome } from '../../core/request/reply';
import { pages, type Pages } from '../../core/screen/pages';
import { ChannelId, ChannelPage } from '../shared/channelId';

/** A shop whose goods the mall sells, and how it is asked: for the types below a category, and for their goods. */
export type Channel = {
  /** The name under which visits are counted. */
  visit: string;
  types: (api: Api, parent: string, wanted: string) => Promise<Outcome>;
  goods: (parent: string, type: string) => Pages;
};

/** The partner shops differ in what they call the levels of their categories. */
function partner(visit: string, channelId: number, parentKey: string, typeKey: string): Channel {
  const url = ShopBaseUrl + ShopListURL;
  return {
    visit,
    types: (api, parent) => api.get(url, { channelId, [parentKey]: parent }),
    goods: (parent, type) => pages.inQuery(url, { channelId, [typeKey]: type, [parentKey]: parent }),
  };
}

const worldUrl = ShopBaseUrl + allEarthListUrl;
const world: Channel = {
  visit: '全球购',
  types: (api, parent) => api.post(worldUrl, { channelId: ChannelId.globalBuy, parentTypeId: parent }),
  goods: (parent, type) => pages.inBody(worldUrl, { channelId: ChannelId.globalBuy, typeId: type, parentTypeId: parent }),
};

/** By the number of their page. */
export const channelOf = (redirectType: number): Channel => {
  if (redirectType === ChannelPage.globalBuy) return world;
  return redirectType === ChannelPage.yanxuan
    ? partner('网易严选', ChannelId.yanxuan, 'categoryFirstId', 'categorySecondId')
    : partner('寺库', ChannelId.siku, 'categoryFirstId', 'categoryThreeId');
};

const jd = partner('京东商品列表', ChannelId.jd, 'categorySecondId', 'categoryThreeId');
export const jdChannel: Channel = {
  ...jd,
  types: (api, parent, wanted) =>
    api.get(ShopBaseUrl + ShopListURL, { channelId: ChannelId.jd, categorySecondId: parent, categoryThreeId: wanted }),
};
