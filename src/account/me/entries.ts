import type { Destination } from '../../core/navigation/routeParams';

export type Entry = Destination & { title: string; icon: () => number };

const order = (title: string, index: number, icon: Entry['icon']): Entry => ({
  title,
  icon,
  id: 'ShopOrderListPage',
  params: { index },
});

export const orderEntries: Entry[] = [
  order('待支付', 1, () => require('../../resource/imgs/userCenter/ordericon1.png') as number),
  order('待发货', 2, () => require('../../resource/imgs/userCenter/ordericon2.png') as number),
  order('待收货', 3, () => require('../../resource/imgs/userCenter/ordericon3.png') as number),
  order('已完成', 4, () => require('../../resource/imgs/userCenter/ordericon4.png') as number),
];

export const promotionEntries: Entry[] = [
  { title: '我的二维码', icon: () => require('../../resource/imgs/userCenter/QRCode.png') as number, id: 'myQrCode' },
  {
    title: '我的社群',
    icon: () => require('../../resource/imgs/userCenter/MyInvitation.png') as number,
    id: 'myInvitation',
  },
  { title: '我的佣金', icon: () => require('../../resource/imgs/userCenter/myMoney.png') as number, id: 'commission' },
];

export const serviceEntries: Entry[] = [
  { title: '帮助中心', icon: () => require('../../resource/imgs/userCenter/myHelp.png') as number, id: 'myHelp' },
  {
    title: '收货地址',
    icon: () => require('../../resource/imgs/userCenter/myAddress.png') as number,
    id: 'addressAdmin',
    params: { isPersonal: true },
  },
  {
    title: '设置',
    icon: () => require('../../resource/imgs/userCenter/mySetting.png') as number,
    id: 'PersonalCenterSetting',
  },
];
