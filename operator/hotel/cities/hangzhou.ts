/*
 * Seed data for 杭州, read as a constant and not computed here. Each zone carries its own
 * coordinates, places and hotels, and a hotel is a tuple, so the order name, brand, stars, price
 * has to hold and whatever follows the price is a theme. Zones without a metro leave subway out.
 */
import { theme, type CitySeed } from './seed';

/**
 * Brand stands apart from the name: 城站商务酒店 counts as 驿光 though its name lacks the word. Three
 * zones share 上城区, and destinations matches districts too, so that word brings up all three.
 */
export const hangzhou: CitySeed = {
  id: 17,
  title: '杭州',
  pinyin: 'hangzhou',
  isGat: 0,
  hot: true,
  centre: [30.2741, 120.1551],
  zones: [
    {
      title: '西湖湖滨',
      district: '上城区',
      at: [30.2528, 120.1602],
      near: { shopping: ['湖滨银泰'], centreSite: ['断桥残雪', '苏堤春晓'], hospitals: ['市一医院'] },
      subway: { '1号线': ['龙翔桥', '凤起路'] },
      hotels: [
        ['西湖湖滨云舍酒店', '云舍', 4, 468, theme.holiday, theme.romantic],
        ['湖滨云顶酒店', '云顶', 5, 988, theme.holiday],
        ['龙翔桥知宿酒店', '知宿', 3, 328],
      ],
    },
    {
      title: '灵隐、龙井',
      district: '西湖区',
      at: [30.2406, 120.1015],
      near: { suburb: ['灵隐寺', '龙井村'], centreSite: ['中国茶叶博物馆'] },
      hotels: [
        ['栖山精品酒店（灵隐店）', '栖山', 4, 456, theme.boutique],
        ['龙井茶园松间民宿', '松间', 3, 388, theme.holiday],
      ],
    },
    {
      title: '城站火车站',
      district: '上城区',
      at: [30.2436, 120.1835],
      near: { railways: ['杭州站'], buses: ['客运南站'] },
      subway: { '1号线': ['城站'] },
      hotels: [
        ['城站商务酒店（火车站东广场店）', '驿光', 3, 328, theme.station],
        ['城站驿光酒店', '驿光', 1, 178, theme.station],
      ],
    },
    {
      title: '钱江新城',
      district: '上城区',
      at: [30.2465, 120.2127],
      near: { shopping: ['来福士中心'], showCentre: ['杭州大剧院'], colleges: ['浙江大学华家池校区'] },
      subway: { '4号线': ['市民中心', '钱江路'] },
      hotels: [
        ['钱江新城云顶行政酒店', '云顶', 5, 868, theme.business, theme.meeting],
        ['市民中心云舍酒店', '云舍', 4, 498, theme.business],
      ],
    },
    {
      title: '千岛湖中心湖区',
      district: '淳安县',
      at: [29.6042, 119.0421],
      near: { suburb: ['千岛湖中心湖区'] },
      hotels: [['千岛湖临水度假酒店（新安江亲子主题店）', '松间', 5, 588, theme.family, theme.holiday]],
    },
  ],
};
