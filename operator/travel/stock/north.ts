/*
 * Describes two more regions without the abroad flag, in the same form as the other stock. Several
 * of these towns are also named one by one in the recommended menu, which drops a name it cannot
 * find, so a town renamed here has to be renamed there as well.
 */
import type { Region } from './region';

/**
 * The last trip is resting: it is listed like the others but has no departure to book. 张掖 and 青海湖
 * appear only in a trip's name, so all 8 days of that journey are planned in 敦煌.
 */
export const northwest: Region = {
  name: '西北大漠',
  supplier: '西行假期',
  code: 'GS',
  places: {
    敦煌: {
      province: '甘肃',
      scene: 'desert',
      sights: [
        ['莫高窟', '数字展示中心看两部影片，再由讲解员带看八个洞窟。'],
        ['鸣沙山', '骑骆驼上沙脊，傍晚看月牙泉亮灯。'],
      ],
      food: '驴肉黄面与杏皮水',
      stay: '沙漠星空营地',
    },
    拉萨: {
      province: '西藏',
      scene: 'mountain',
      sights: [
        ['布达拉宫', '提前代订门票，按时入场，全程约一小时。'],
        ['巴松措', '湖心小岛上有一棵桃树与松树长在一起。'],
      ],
      food: '藏面与甜茶',
      stay: '拉萨供氧酒店',
    },
    喀纳斯: {
      province: '新疆',
      scene: 'lake',
      sights: [
        ['喀纳斯湖', '三道湾徒步约两小时，湖水一天变三次颜色。'],
        ['禾木村', '清晨的炊烟要早起才看得到。'],
      ],
      food: '手抓饭与烤包子',
      stay: '禾木木屋',
    },
  },
  trips: [
    {
      name: '敦煌·张掖·青海湖大环线 8 日',
      caption: '沙漠露营一晚',
      category: '跟团游',
      route: ['敦煌'],
      days: 8,
      price: 3260,
      tags: ['16 人团', '星空营地'],
      themes: ['摄影', '自驾'],
    },
    {
      name: '西藏拉萨·林芝 7 日',
      caption: '布达拉宫与巴松措，每晚供氧',
      category: '跟团游',
      route: ['拉萨'],
      days: 7,
      price: 4380,
      tags: ['每晚供氧', '无购物'],
      themes: ['摄影'],
    },
    {
      name: '北疆喀纳斯·禾木 9 日',
      caption: '木屋住两晚，醒来是炊烟',
      category: '定制小团',
      route: ['喀纳斯'],
      days: 9,
      price: 5680,
      tags: ['6 人小团', '越野车'],
      themes: ['摄影', '自驾'],
      resting: true,
    },
  ],
};

/**
 * Both towns have two sights, and the day plan takes number day % 2. Day 1 therefore shows the
 * second one, 中央大街 in 哈尔滨, and day 2 the first.
 */
export const northeast: Region = {
  name: '东北冰雪',
  supplier: '北国假期旅行社',
  code: 'HL',
  places: {
    哈尔滨: {
      province: '黑龙江',
      scene: 'snow',
      sights: [
        ['冰雪大世界', '下午四点入园，等天黑亮灯。'],
        ['中央大街', '零下二十度，也要吃一根冰棍。'],
      ],
      food: '锅包肉与红肠',
      stay: '中央大街暖居酒店',
    },
    长白山: {
      province: '吉林',
      scene: 'snow',
      sights: [
        ['天池', '天气好的日子不多，行程留出两次上山的机会。'],
        ['雪地温泉', '头发结冰的照片，一分钟就能拍到。'],
      ],
      food: '铁锅炖与冻梨',
      stay: '长白山温泉酒店',
    },
  },
  trips: [
    {
      name: '哈尔滨冰雪 4 日',
      caption: '冰雪大世界加雪地温泉',
      category: '跟团游',
      route: ['哈尔滨'],
      days: 4,
      price: 1860,
      tags: ['含门票', '暖宝宝礼包'],
      themes: ['冰雪', '温泉'],
    },
    {
      name: '长白山滑雪 5 日',
      caption: '两天滑雪票，教练带上初级道',
      category: '亲子游',
      route: ['长白山'],
      days: 5,
      price: 3280,
      tags: ['滑雪教练', '温泉酒店'],
      themes: ['冰雪', '温泉', '亲子'],
    },
  ],
};
