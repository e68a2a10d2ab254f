/*
 * Describes four regions abroad as plain data, which the regions list puts into the menu and from
 * which searches, rows and day plans are made. Towns are tied together by name: each town in a
 * route must be a key of places in the same region, because search and text look it up there and
 * read its province without a check. The order of the places matters too, since their search
 * numbers are counted from it. The abroad flag keeps the passport and visa notes in the booking
 * terms.
 */
import type { Region } from './region';

/**
 * The cruise visits two towns, and the day plan shares its 7 days between them by floor((day - 1)
 * * 2 / 7). Days 1 to 4 give 0 and are spent in 新加坡, days 5 to 7 give 1 and are spent in 普吉岛.
 * Turning the route round would also change the destination and the cover.
 */
export const southeastAsia: Region = {
  name: '东南亚',
  abroad: true,
  supplier: '暖洋国际旅行社',
  code: 'DN',
  places: {
    普吉岛: {
      province: '泰国',
      scene: 'sea',
      sights: [
        ['皮皮岛', '快艇出海一天，中途下水三次。'],
        ['普吉老城', '周日晚上有步行街，留点肚子。'],
      ],
      food: '冬阴功与芒果糯米饭',
      stay: '卡塔海滩度假村',
    },
    新加坡: {
      province: '新加坡',
      scene: 'city',
      sights: [
        ['滨海湾花园', '晚上七点四十五分的灯光秀不收门票。'],
        ['夜间动物园', '坐小火车看动物，约 40 分钟。'],
      ],
      food: '海南鸡饭与辣椒蟹',
      stay: '滨海湾酒店',
    },
  },
  trips: [
    {
      name: '普吉岛 6 天 5 晚',
      caption: '海边泳池别墅，皮皮岛出海',
      category: '自由行',
      route: ['普吉岛'],
      days: 6,
      price: 3580,
      tags: ['直飞', '泳池别墅'],
      themes: ['海岛'],
    },
    {
      name: '新加坡亲子 5 日',
      caption: '夜间动物园，环球影城一日',
      category: '亲子游',
      route: ['新加坡'],
      days: 5,
      price: 4980,
      tags: ['含门票', '中文导游'],
      themes: ['亲子'],
    },
    {
      name: '东南亚邮轮 7 日',
      caption: '一次行李，三个国家',
      category: '跟团游',
      route: ['新加坡', '普吉岛'],
      days: 7,
      price: 5260,
      tags: ['阳台房', '三餐全含'],
      themes: ['邮轮', '海岛'],
    },
  ],
};

/**
 * 东京 and 北海道 share the province 日本, so a search by that province finds the trips of both. 京都
 * stands only in the name of a trip and not in a route: the keyword finds it, but it has no number
 * of its own.
 */
export const japanKorea: Region = {
  name: '日本韩国',
  abroad: true,
  supplier: '樱花假期',
  code: 'RH',
  places: {
    东京: {
      province: '日本',
      scene: 'city',
      sights: [
        ['浅草寺', '先吃人形烧，再抽一支签。'],
        ['富士山五合目', '天晴时在河口湖吃午饭。'],
      ],
      food: '寿司与拉面',
      stay: '新宿商务酒店',
    },
    北海道: {
      province: '日本',
      scene: 'snow',
      sights: [
        ['小樽运河', '二月有雪灯节，河上漂着蜡烛。'],
        ['登别温泉', '看完地狱谷，泡汤一小时。'],
      ],
      food: '汤咖喱与帝王蟹',
      stay: '登别温泉旅馆',
    },
    首尔: {
      province: '韩国',
      scene: 'town',
      sights: [
        ['景福宫', '穿韩服入场免门票。'],
        ['北村韩屋', '请小声走路，这里还住着人。'],
      ],
      food: '参鸡汤与烤肉',
      stay: '明洞酒店',
    },
  },
  trips: [
    {
      name: '东京·富士山·京都 7 日',
      caption: '一晚温泉旅馆，一天自由活动',
      category: '跟团游',
      route: ['东京'],
      days: 7,
      price: 5980,
      tags: ['直飞', '含签证'],
      themes: ['古城', '温泉'],
    },
    {
      name: '北海道滑雪 6 日',
      caption: '粉雪与温泉，小樽看雪灯',
      category: '自由行',
      route: ['北海道'],
      days: 6,
      price: 6880,
      tags: ['滑雪票', '温泉旅馆'],
      themes: ['冰雪', '温泉'],
    },
    {
      name: '首尔 4 天 3 晚',
      caption: '住明洞，穿韩服逛景福宫',
      category: '自由行',
      route: ['首尔'],
      days: 4,
      price: 2160,
      tags: ['直飞', '明洞酒店'],
      themes: ['美食'],
    },
  ],
};

/**
 * The 12 days split evenly, days 1 to 6 in 巴黎 and 7 to 12 in 因特拉肯. The shopping stop on the last
 * day offers the food up to the first "与"; 奶酪火锅 has none and is offered whole.
 */
export const europe: Region = {
  name: '欧洲',
  abroad: true,
  supplier: '远行国际旅行社',
  code: 'OZ',
  places: {
    巴黎: {
      province: '法国',
      scene: 'city',
      sights: [
        ['卢浮宫', '中文讲解两小时，再自由活动。'],
        ['塞纳河', '傍晚坐船，铁塔整点闪灯。'],
      ],
      food: '可颂与油封鸭',
      stay: '歌剧院旁四星酒店',
    },
    因特拉肯: {
      province: '瑞士',
      scene: 'snow',
      sights: [
        ['少女峰', '坐齿轮火车到欧洲最高的车站。'],
        ['图恩湖', '湖边草地上吃一顿野餐。'],
      ],
      food: '奶酪火锅',
      stay: '雪山小镇酒店',
    },
  },
  trips: [
    {
      name: '法国·瑞士·意大利 12 日',
      caption: '卢浮宫讲解，少女峰登顶',
      category: '跟团游',
      route: ['巴黎', '因特拉肯'],
      days: 12,
      price: 11_800,
      tags: ['含签证', '全程四星'],
      themes: ['古城', '摄影'],
    },
    {
      name: '瑞士雪山 8 日',
      caption: '一张通票，坐遍山间火车',
      category: '定制小团',
      route: ['因特拉肯'],
      days: 8,
      price: 15_600,
      tags: ['6 人小团', '观景火车'],
      themes: ['冰雪', '摄影'],
    },
  ],
};

/**
 * 马尔代夫 is both a town and its own province, so it gets two numbers, 1001 and 1051. Both lead to
 * the same trips, because they are compared by name. Coins stop at 300, which a price of 12,800
 * passes by far: 53 steps of 20 would be 1060.
 */
export const oceania: Region = {
  name: '澳新海岛',
  abroad: true,
  supplier: '蓝洋国际旅行社',
  code: 'AX',
  places: {
    马尔代夫: {
      province: '马尔代夫',
      scene: 'sea',
      sights: [
        ['水上屋', '从卧室的台阶直接下海。'],
        ['日落海钓', '钓到的鱼交给厨房，晚上就能吃。'],
      ],
      food: '印度洋海鲜自助',
      stay: '环礁度假岛',
    },
    悉尼: {
      province: '澳大利亚',
      scene: 'city',
      sights: [
        ['歌剧院', '进里面看，才知道声音从哪里来。'],
        ['蓝山', '坐全世界最陡的小火车。'],
      ],
      food: '牛排与平白咖啡',
      stay: '达令港酒店',
    },
  },
  trips: [
    {
      name: '马尔代夫 6 天 4 晚',
      caption: '两晚沙屋，两晚水屋',
      category: '自由行',
      route: ['马尔代夫'],
      days: 6,
      price: 9680,
      tags: ['含快艇', '早晚餐'],
      themes: ['海岛'],
    },
    {
      name: '悉尼·墨尔本 9 日',
      caption: '大洋路自驾一天，看企鹅回家',
      category: '亲子游',
      route: ['悉尼'],
      days: 9,
      price: 12_800,
      tags: ['含签证', '中文导游'],
      themes: ['亲子', '自驾'],
    },
  ],
};
