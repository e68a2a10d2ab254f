import type { Id } from '../../core/util/read';

export type Option = { id: Id; title: string };

/** The server knows one more, "AdvanceBooking", which no list offers. */
export const promotions: readonly Option[] = [
  { id: 'LastMinuteSale', title: '今日特价' },
  { id: 'LimitedTimeSale', title: '限时抢购' },
  { id: 'LongStayBooking', title: '连住优惠' },
];

const options = (text: string): Option[] =>
  text
    .trim()
    .split(/\s+/)
    .map((entry) => entry.split(':'))
    .map(([id, title = '']) => ({ id: Number(id), title }));

export const facilities = options(`
  1:免费wifi 13:会议室设施 5:免费停车场 14:餐厅 10:室外游泳池 11:健身中心 9:室内游泳池 15:叫醒服务 16:行李寄存 7:免费接机服务
`);

export const themes = options(`
  10001:商务出行 10002:休闲度假 10003:浪漫情侣 10005:海滨风光 10006:亲子酒店 10007:情侣酒店 10008:庭院幽悠 10009:民居 10010:豪宅
  10011:设计师酒店 10012:温泉酒店 10014:精品酒店 10015:名山客舍 10016:海河观景 10025:米其林餐厅 10026:四合院 10027:古都遗风
  10035:栖居江畔 10038:民国记忆 10039:园林建筑 10043:交通枢纽 10044:会议酒店 10049:天然氧吧 10050:寺庙祈福 10052:闽南风情
  10054:别墅派对 10055:蜜月圣地 10056:历史悠久 10057:登山徒步 10058:滑雪酒店 10059:雪山胜景 10060:洱海风光 10061:木式庭院
  10063:江南韵味 10064:复式Loft 10066:摩梭风情 10067:山城老街 10071:明湖夜景 10082:新开业 10085:无边泳池 10087:汽车旅馆
  10092:主题乐园 10101:景区周边 10121:品质民宿
`);
