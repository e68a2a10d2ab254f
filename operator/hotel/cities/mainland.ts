/*
 * Holds mainland city seeds with their zones and hotels, and beside them a table of cities reduced
 * to id, title, pinyin and an optional hot mark. A row of that table has no zones, so it must be
 * widened before it can serve as a CitySeed. Ids don't repeat within these lists, and a new city
 * needs a free one, because the keyword routes find a city by number alone. Pinyin has to stay
 * lower case, since the lettered city list compares it with a lower-cased header.
 */
import { theme, type CitySeed } from './seed';

/**
 * 浦东新区 holds both 陆家嘴 and 国际旅游度假区, so the district alone doesn't tell a zone. 2号线 recurs in three
 * zones, each naming just the stations near it.
 */
export const shanghai: CitySeed = {
  id: 2,
  title: '上海',
  pinyin: 'shanghai',
  isGat: 0,
  hot: true,
  centre: [31.2304, 121.4737],
  zones: [
    {
      title: '外滩、南京东路',
      district: '黄浦区',
      at: [31.2397, 121.4878],
      near: { centreSite: ['外滩', '豫园'], shopping: ['南京路步行街'], showCentre: ['上海大剧院'] },
      subway: { '2号线': ['南京东路', '人民广场'], '10号线': ['豫园'] },
      hotels: [
        ['外滩江畔云顶酒店', '云顶', 5, 1388, theme.romantic],
        ['南京东路云舍酒店', '云舍', 4, 628, theme.business],
        ['豫园知宿酒店', '知宿', 3, 368, theme.oldTown],
      ],
    },
    {
      title: '陆家嘴',
      district: '浦东新区',
      at: [31.2397, 121.4998],
      near: { shopping: ['国金中心'], centreSite: ['东方明珠'] },
      subway: { '2号线': ['陆家嘴', '东昌路'] },
      hotels: [
        ['陆家嘴云顶行政酒店', '云顶', 5, 1488, theme.business, theme.meeting],
        ['东昌路栖山酒店', '栖山', 4, 588, theme.boutique],
      ],
    },
    {
      title: '虹桥枢纽',
      district: '闵行区',
      at: [31.1979, 121.3211],
      near: { airports: ['虹桥国际机场'], railways: ['上海虹桥站'], buses: ['虹桥长途客运站'] },
      subway: { '2号线': ['虹桥火车站'] },
      hotels: [
        ['虹桥火车站驿光酒店', '驿光', 3, 338, theme.station],
        ['国家会展中心云舍酒店', '云舍', 4, 558, theme.meeting],
      ],
    },
    {
      title: '国际旅游度假区',
      district: '浦东新区',
      at: [31.1443, 121.657],
      near: { suburb: ['度假区乐园'] },
      hotels: [['川沙松间亲子酒店', '松间', 4, 498, theme.family]],
    },
  ],
};

/**
 * Words match anywhere in a title, so a destination search for 北京 also finds the zone 北京路、海珠广场 and
 * its hotel here. 体育西路云舍酒店 ends at its price, which is how a hotel without themes is written.
 */
export const guangzhou: CitySeed = {
  id: 3,
  title: '广州',
  pinyin: 'guangzhou',
  isGat: 0,
  hot: true,
  centre: [23.1291, 113.2644],
  zones: [
    {
      title: '珠江新城',
      district: '天河区',
      at: [23.1197, 113.3213],
      near: { shopping: ['天河城'], showCentre: ['广州大剧院'], colleges: ['暨南大学'] },
      subway: { '3号线': ['珠江新城', '体育西路'] },
      hotels: [
        ['珠江新城云顶酒店', '云顶', 5, 898, theme.business],
        ['体育西路云舍酒店', '云舍', 4, 458],
      ],
    },
    {
      title: '北京路、海珠广场',
      district: '越秀区',
      at: [23.1226, 113.2695],
      near: { shopping: ['北京路步行街'], hospitals: ['中山一院'] },
      subway: { '2号线': ['海珠广场'] },
      hotels: [['北京路知宿酒店', '知宿', 3, 288]],
    },
  ],
};

/**
 * No zone has a subway, so code reading these seeds must cope with the field being absent. Every
 * hotel carries theme.seaside, whichever bay it lies on.
 */
export const sanya: CitySeed = {
  id: 43,
  title: '三亚',
  pinyin: 'sanya',
  isGat: 0,
  hot: true,
  centre: [18.2528, 109.5119],
  zones: [
    {
      title: '亚龙湾',
      district: '吉阳区',
      at: [18.2224, 109.6376],
      near: { suburb: ['亚龙湾沙滩'] },
      hotels: [
        ['亚龙湾海屿度假酒店', '海屿', 5, 1288, theme.seaside, theme.family],
        ['亚龙湾海屿花园酒店', '海屿', 4, 688, theme.seaside],
      ],
    },
    {
      title: '三亚湾',
      district: '天涯区',
      at: [18.2601, 109.4827],
      near: { airports: ['凤凰国际机场'], railways: ['三亚站'] },
      hotels: [
        ['三亚湾椰梦海屿酒店', '海屿', 4, 528, theme.seaside, theme.romantic],
        ['三亚湾知宿海景公寓', '知宿', 3, 298, theme.seaside],
      ],
    },
  ],
};

/**
 * One zone makes a full city. Two of its three hotels have more than three stars, and one would be
 * enough for hasStars to put the city into samHotelCity.
 */
export const chengdu: CitySeed = {
  id: 28,
  title: '成都',
  pinyin: 'chengdu',
  isGat: 0,
  hot: true,
  centre: [30.5728, 104.0668],
  zones: [
    {
      title: '春熙路、太古里',
      district: '锦江区',
      at: [30.6544, 104.0836],
      near: { shopping: ['太古里'], hospitals: ['华西医院'], centreSite: ['宽窄巷子'] },
      subway: { '2号线': ['春熙路', '东门大桥'] },
      hotels: [
        ['春熙路云舍酒店', '云舍', 4, 438],
        ['宽窄巷子檐下院落', '檐下', 3, 348, theme.courtyard],
        ['锦江云顶酒店', '云顶', 5, 798, theme.meeting],
      ],
    },
  ],
};

/** Cities on the list that have no hotels yet. */
export const otherCities: [id: number, title: string, pinyin: string, hot?: boolean][] = [
  [51, '阿坝', 'aba'],
  [52, '安吉', 'anji'],
  [53, '安庆', 'anqing'],
  [54, '北海', 'beihai'],
  [55, '保定', 'baoding'],
  [56, '重庆', 'chongqing', true],
  [57, '长沙', 'changsha'],
  [58, '大理', 'dali'],
  [59, '敦煌', 'dunhuang'],
  [60, '恩施', 'enshi'],
  [61, '福州', 'fuzhou'],
  [62, '贵阳', 'guiyang'],
  [63, '哈尔滨', 'haerbin'],
  [64, '黄山', 'huangshan'],
  [65, '济南', 'jinan'],
  [66, '昆明', 'kunming'],
  [67, '丽江', 'lijiang', true],
  [68, '洛阳', 'luoyang'],
  [69, '绵阳', 'mianyang'],
  [70, '南京', 'nanjing', true],
  [71, '宁波', 'ningbo'],
  [72, '平遥', 'pingyao'],
  [73, '青岛', 'qingdao', true],
  [74, '日照', 'rizhao'],
  [75, '深圳', 'shenzhen', true],
  [76, '苏州', 'suzhou'],
  [77, '天津', 'tianjin'],
  [78, '武汉', 'wuhan'],
  [79, '厦门', 'xiamen', true],
  [80, '西安', 'xian', true],
  [81, '西双版纳傣族自治州', 'xishuangbanna'],
  [82, '扬州', 'yangzhou'],
  [83, '张家界', 'zhangjiajie'],
];
