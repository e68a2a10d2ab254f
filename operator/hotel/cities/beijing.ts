/*
 * Holds the seed for Beijing: its zones, what lies near them, their subway stations and their
 * hotels. The catalogue reads each hotel tuple by position as name, brand, stars, price and then
 * any number of themes. Places and stations become words that a search can match, and the zones'
 * districts and titles become the numbered filter choices. Order matters throughout, because ids
 * are counted from it.
 */
import { theme, type CitySeed } from './seed';

/**
 * This city stands first in the city list, so its 27 hotels get the ids 2001 to 2027, and adding
 * or removing one here shifts the ids of every later city too. Several zones may share a district,
 * as 东城区 does, and the filter lists it once. A line such as 1号线 may appear in several zones;
 * linesOf joins its stations in zone order, starting with 王府井 and 东单, then 国贸 and 大望路, then 西单 and
 * 复兴门. Only the part of a zone's title before 、 goes into a hotel's address, so 王府井、东单 gives 王府井路.
 */
export const beijing: CitySeed = {
  id: 1,
  title: '北京',
  pinyin: 'beijing',
  isGat: 0,
  hot: true,
  centre: [39.9042, 116.4074],
  zones: [
    {
      title: '王府井、东单',
      district: '东城区',
      at: [39.9132, 116.4115],
      near: {
        hospitals: ['协和医院', '同仁医院'],
        shopping: ['东方新天地'],
        centreSite: ['故宫博物院', '天安门广场'],
        showCentre: ['首都剧场'],
      },
      subway: { '1号线': ['王府井', '东单'], '5号线': ['灯市口'] },
      hotels: [
        ['王府井云舍酒店', '云舍', 4, 568, theme.business],
        ['东单栖山精品酒店', '栖山', 4, 496, theme.boutique, theme.romantic],
        ['故宫角楼四合院酒店', '檐下', 5, 1180, theme.courtyard, theme.oldTown],
        ['灯市口知宿酒店', '知宿', 3, 298],
      ],
    },
    {
      title: '前门、天坛',
      district: '东城区',
      at: [39.8942, 116.4052],
      near: { railways: ['北京站'], centreSite: ['天坛公园', '前门大街'], hospitals: ['天坛医院'] },
      subway: { '2号线': ['前门', '崇文门', '北京站'], '5号线': ['天坛东门'] },
      hotels: [
        ['前门胡同里小院', '檐下', 3, 388, theme.courtyard],
        ['天坛东门驿光酒店', '驿光', 3, 268],
        ['北京站驿光酒店（东广场店）', '驿光', 1, 188, theme.station],
        ['崇文门松间酒店', '松间', 4, 528, theme.family],
      ],
    },
    {
      title: '国贸、CBD',
      district: '朝阳区',
      at: [39.9087, 116.4605],
      near: { shopping: ['国贸商城', 'SKP'], showCentre: ['世纪剧院'], buses: ['八王坟长途汽车站'] },
      subway: { '1号线': ['国贸', '大望路'], '10号线': ['金台夕照'] },
      hotels: [
        ['国贸云顶行政酒店', '云顶', 5, 1288, theme.business, theme.meeting],
        ['大望路云舍酒店', '云舍', 4, 618, theme.business],
        ['金台夕照知宿公寓酒店', '知宿', 3, 358],
      ],
    },
    {
      title: '三里屯、工体',
      district: '朝阳区',
      at: [39.9331, 116.4542],
      near: { shopping: ['太古里'], showCentre: ['工人体育场'], hospitals: ['朝阳医院'] },
      subway: { '10号线': ['团结湖', '农业展览馆'], '2号线': ['东四十条'] },
      hotels: [
        ['三里屯亮马河酒店', '云顶', 5, 968, theme.romantic],
        ['工体北门设计师酒店', '栖山', 4, 588, theme.boutique],
        ['团结湖驿光酒店', '驿光', 1, 228],
      ],
    },
    {
      title: '中关村、五道口',
      district: '海淀区',
      at: [39.9836, 116.3164],
      near: { colleges: ['北京大学', '清华大学', '中国人民大学'], shopping: ['中关村广场'], hospitals: ['北医三院'] },
      subway: { '4号线': ['中关村', '海淀黄庄'], '13号线': ['五道口'] },
      hotels: [
        ['中关村云舍酒店', '云舍', 4, 538, theme.business, theme.meeting],
        ['五道口知宿酒店', '知宿', 3, 318],
        ['北大东门松间酒店', '松间', 4, 488, theme.family],
        ['清华园驿光酒店', '驿光', 1, 208],
      ],
    },
    {
      title: '奥林匹克公园',
      district: '朝阳区',
      at: [39.9929, 116.3972],
      near: { centreSite: ['国家体育场', '国家游泳中心'], showCentre: ['国家体育馆'], colleges: ['北京体育大学'] },
      subway: { '8号线': ['奥体中心', '森林公园南门'] },
      hotels: [
        ['奥林匹克公园云顶酒店', '云顶', 5, 898, theme.family, theme.meeting],
        ['森林公园南门栖山酒店', '栖山', 4, 466, theme.holiday],
      ],
    },
    {
      title: '西单、金融街',
      district: '西城区',
      at: [39.9129, 116.3656],
      near: { shopping: ['大悦城'], hospitals: ['人民医院'], railways: ['北京北站'], showCentre: ['国家大剧院'] },
      subway: { '1号线': ['西单', '复兴门'], '4号线': ['灵境胡同'] },
      hotels: [
        ['金融街云顶酒店', '云顶', 5, 1098, theme.business],
        ['西单知宿酒店', '知宿', 3, 328],
        ['复兴门驿光酒店', '驿光', 3, 278],
      ],
    },
    {
      title: '首都机场',
      district: '顺义区',
      at: [40.0725, 116.5927],
      near: { airports: ['首都国际机场'] },
      subway: { 机场线: ['2号航站楼', '3号航站楼'] },
      hotels: [
        ['首都机场驿光酒店（T3航站楼店）', '驿光', 3, 348, theme.station],
        ['空港云舍酒店', '云舍', 4, 518, theme.meeting],
      ],
    },
    {
      title: '古北水镇、司马台',
      district: '密云区',
      at: [40.6586, 117.2768],
      near: { suburb: ['司马台长城', '古北水镇'] },
      hotels: [
        ['司马台长城脚下的星空温泉度假酒店（古北水镇亲子主题店）', '松间', 5, 1368, theme.spring, theme.family, theme.holiday],
        ['古北水镇檐下客栈', '檐下', 3, 458, theme.oldTown],
      ],
    },
  ],
};
