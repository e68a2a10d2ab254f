/*
 * Supplies scripted words for the chats between members. One function turns two tables and a group
 * message into seeds that carry an age in minutes instead of a time, and another picks the reply
 * to a new text by pattern.
 */
import { demo } from '../../people/seeds';
import type { Said } from './Talks';

const steward = demo.inviter.id;
const holder = demo.cardHolder.id;
type Seed = Omit<Said, 'id' | 'time'> & { minutesAgo: number };

const withSteward: [from: number, text: string][] = [
  [steward, '小满您好，我是您的专属管家安安，有事随时找我。'],
  [holder, '你好呀，周末想带爸妈出去走走，有推荐吗？'],
  [steward, '西湖和乌镇两日游很合适，行程慢，住在水边的老宅客栈。'],
  [holder, '两位老人走路多不多？'],
  [steward, '每天步行不到三公里，中间有游船可以歇脚。'],
  [holder, '那先帮我留两间房吧'],
  [steward, '好的，已经为您留好两间，周四前确认就行。'],
  [holder, '太好了，可以改成湖景房吗？'],
  [steward, '可以的，湖景大床房每晚加 80 元，含双早。'],
  [steward, '需要的话我现在就帮您改。'],
];

/**
 * Matched by position with the people other than the steward, so at least twelve of them are
 * needed.
 */
const openings: [hoursAgo: number, text: string][] = [
  [44, '姐，券怎么领呀？'],
  [41, '我的杯子到了，颜色比图上还好看'],
  [37, '周末的线路还有位子吗？'],
  [29, '我想给妈妈也办一张卡'],
  [26, '昨天的直播在哪儿看回放？'],
  [23, '加油站那个优惠，外地也能用吗？'],
  [20, '拼团还差一个人，帮我转一下吧'],
  [14, '已经下单啦，谢谢推荐！'],
  [11, '那家湖边的酒店能带宠物吗？'],
  [9, '耳机戴着很舒服，我再买一副送人'],
  [6, '礼包里的茶是明前的吗？'],
  [4.2, '好的，那我明天去店里看看'],
];

/** What was said before the demo members open the app, the oldest first. */
export function seedTalks(people: number[]): Seed[] {
  // The parts below join up already sorted by age: the steward's talk runs from 3000 to 2937
  // minutes ago, the openings from 44 * 60 = 2640 to 4.2 * 60 + 77 = 329, and the group message is
  // 300 minutes old.
  const team = people.filter((id) => id !== steward);
  return [
    ...withSteward.map(([from, text], index) => ({
      from,
      to: [from === steward ? holder : steward],
      text,
      minutesAgo: 3000 - index * 7,
    })),
    ...openings.map(([hoursAgo, text], index) => ({
      from: team[index]!,
      to: [holder],
      text,
      minutesAgo: hoursAgo * 60 + index * 7,
    })),
    {
      from: holder,
      to: team.slice(0, 5),
      text: '伙伴们，会员日周五晚八点开始，提前把券领好哦！',
      group: 'g10001-1',
      minutesAgo: 300,
    },
  ];
}

/**
 * Tried from the top: a text with both 酒店 and 订单 gets the room answer. The last pattern still
 * needs one character.
 */
const ofSteward: [RegExp, string][] = [
  [/酒店|房/, '好的，我查一下房态，价格确认后马上告诉您。'],
  [/订单|物流|快递/, '我看到您的订单了，预计明天送达，到了提醒您。'],
  [/旅|线路|出发|玩/, '这条线路本周还有位子，需要的话我先为您留两个。'],
  [/谢/, '不客气，祝您今天愉快！'],
  [/./s, '收到，我来安排，稍后给您答复。'],
];

/** The last answer of a steward fits everything. */
export const answerTo = (text: string, isSteward: boolean): string =>
  isSteward ? ofSteward.find(([words]) => words.test(text))![1] : '好的，收到啦！';
