import type { Target } from './personalCenterModel';

export type Entry = Target & { title: string; icon: () => number };

export const orderEntries: Entry[] = [
  {
    title: '待支付',
    icon: () => require('../../resource/imgs/userCenter/ordericon1.png') as number,
    id: 'ShopOrderListPage',
    params: { index: 1 },
  },
  {
    title: '待发货',
    icon: () => require('../../resource/imgs/userCenter/ordericon2.png') as number,
    id: 'ShopOrderListPage',
    params: { index: 2 },
  },
  {
    title: '待收货',
    icon: () => require('../../resource/imgs/userCenter/ordericon3.png') as number,
    id: 'ShopOrderListPage',
    params: { index: 3 },
  },
  {
    title: '已完成',
    icon: () => require('../../resource/imgs/userCenter/ordericon4.png') as number,
    id: 'ShopOrderListPage',
    params: { index: 4 },
  },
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
