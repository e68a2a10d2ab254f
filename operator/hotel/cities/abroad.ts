/*
 * Holds the seeds of four cities outside the mainland, which the city list adds after the mainland
 * ones. The catalogue turns their hotel tuples into full hotels. isGat separates them: 1 for Hong
 * Kong and Macao, which findCity finds by id alone, and 2 for Bangkok and Tokyo, which it finds
 * only when asked for a city abroad.
 */
import { theme, type CitySeed } from './seed';

/**
 * With isGat at 1 the four-star hotels here take no vouchers, and none of the hotels has a
 * recommended room.
 */
export const hongKong: CitySeed = {
  id: 16_064,
  title: '香港',
  pinyin: 'xianggang',
  isGat: 1,
  hot: true,
  centre: [22.3193, 114.1694],
  zones: [
    {
      title: '尖沙咀',
      district: '油尖旺区',
      at: [22.2976, 114.1722],
      near: { shopping: ['海港城'], centreSite: ['维多利亚港'] },
      subway: { 荃湾线: ['尖沙咀', '佐敦'] },
      hotels: [
        ['尖沙咀海屿酒店', '海屿', 4, 898, theme.business],
        ['维港云顶酒店', '云顶', 5, 1880, theme.romantic],
        ['佐敦知宿酒店', '知宿', 3, 528],
      ],
    },
    {
      title: '铜锣湾',
      district: '湾仔区',
      at: [22.28, 114.1849],
      near: { shopping: ['时代广场'] },
      subway: { 港岛线: ['铜锣湾'] },
      hotels: [['铜锣湾栖山酒店', '栖山', 4, 788, theme.boutique]],
    },
  ],
};

/**
 * The zone has no subway, which stationsOf reads as no stations.
 */
export const macao: CitySeed = {
  id: 16_065,
  title: '澳门',
  pinyin: 'aomen',
  isGat: 1,
  hot: true,
  centre: [22.1987, 113.5439],
  zones: [
    {
      title: '大三巴、议事亭前地',
      district: '澳门半岛',
      at: [22.1975, 113.5409],
      near: { centreSite: ['大三巴牌坊'] },
      hotels: [['大三巴檐下酒店', '檐下', 4, 668, theme.oldTown]],
    },
  ],
};

/**
 * Shares id 1 with Beijing, so a lookup must say that it means abroad.
 */
export const bangkok: CitySeed = {
  id: 1,
  title: '曼谷',
  pinyin: 'mangu',
  isGat: 2,
  hot: true,
  centre: [13.7563, 100.5018],
  zones: [
    {
      title: '暹罗广场',
      district: '巴吞旺区',
      at: [13.7456, 100.5341],
      hotels: [
        ['暹罗云顶酒店', '云顶', 5, 868, theme.business],
        ['暹罗广场知宿酒店', '知宿', 3, 268],
        ['奇隆站云舍酒店', '云舍', 4, 428],
      ],
    },
    {
      title: '湄南河畔',
      district: '沙吞区',
      at: [13.7218, 100.5146],
      hotels: [
        ['湄南河畔云舍度假酒店', '云舍', 5, 912, theme.holiday, theme.romantic],
        ['石龙军路檐下客栈', '檐下', 1, 168],
      ],
    },
    {
      title: '素坤逸',
      district: '瓦他那区',
      at: [13.7372, 100.5602],
      hotels: [
        ['素坤逸栖山精品酒店', '栖山', 4, 498, theme.boutique],
        ['阿索克驿光酒店', '驿光', 3, 298],
      ],
    },
  ],
};

/**
 * Hotel names here also serve as keys for the English names.
 */
export const tokyo: CitySeed = {
  id: 2,
  title: '东京',
  pinyin: 'dongjing',
  isGat: 2,
  hot: true,
  centre: [35.6762, 139.6503],
  zones: [
    {
      title: '新宿',
      district: '新宿区',
      at: [35.6938, 139.7034],
      hotels: [
        ['新宿云舍酒店', '云舍', 4, 898, theme.business],
        ['新宿御苑知宿酒店', '知宿', 3, 568],
      ],
    },
    {
      title: '浅草',
      district: '台东区',
      at: [35.7148, 139.7967],
      hotels: [['浅草檐下旅馆', '檐下', 3, 618, theme.oldTown]],
    },
  ],
};
