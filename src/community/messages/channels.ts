import type { IconName } from '../../components/kit/iconPaths';
import { IS_SHOW_WX_MINI } from '../../core/env/editions';
import type { Destination } from '../../core/navigation/routeParams';

/** A card of the message centre. `text` and `count` name its fields of the digest. */
export type Channel = Destination & {
  title: string;
  icon: IconName;
  colors: readonly [string, string];
  text: string;
  count: string;
  /** Visitors have none of these. */
  forMembers?: true;
};

/** Lists ask for these channels by number. */
export const channelNumbers = { notice: 14, commission: 30, activity: 999 } as const;

export const channels = (): Channel[] => [
  {
    title: '公告消息',
    icon: 'megaphone',
    colors: ['#FFA58D', '#F06C50'],
    text: 'publicLastContent',
    count: 'publicUnReadNum',
    id: 'veskNotice',
    params: { attrId: channelNumbers.notice },
  },
  ...(IS_SHOW_WX_MINI ? [commission] : []),
  {
    title: '交易动态',
    icon: 'receipt',
    colors: ['#86BCFF', '#4A8DE6'],
    text: 'orderActionTitle',
    count: 'orderActionUnReadNum',
    forMembers: true,
    id: 'TradeRecordPage',
  },
  {
    title: '最新活动',
    icon: 'flame',
    colors: ['#C8B7FA', '#957BDF'],
    text: 'activeTitle',
    count: 'activeUnReadNum',
    id: 'veskNotice',
    params: { attrId: channelNumbers.activity },
  },
  {
    title: '新品上线',
    icon: 'sparkles',
    colors: ['#8ED9B4', '#3BA876'],
    text: 'productName',
    count: 'productUnReadNum',
    id: 'ProductMessagePage',
  },
];

const commission: Channel = {
  title: '佣金消息',
  icon: 'coins',
  colors: ['#FFD27A', '#EE9A2E'],
  text: 'occupiedContent',
  count: 'occupiedUnReadNum',
  forMembers: true,
  id: 'veskNotice',
  params: { attrId: channelNumbers.commission },
};
