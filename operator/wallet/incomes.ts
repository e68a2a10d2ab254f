import type { State } from '../kernel/state';
import type { Member } from '../people/member';
import type { Income } from './account';
import { invitedBy, invitedByThem } from './team';

const bought: Pick<Income, 'kind' | 'product' | 'amount'>[] = [
  { kind: 'goods', product: '栖木 手绘陶瓷马克杯 带盖带勺 情侣对杯礼盒装', amount: 1280 },
  { kind: 'card', product: 'Galdra精英卡', amount: 6000 },
  { kind: 'hotel', product: '西湖湖滨云舍酒店 高级大床房 2晚', amount: 2640 },
  { kind: 'goods', product: '栖木 北欧床头灯', amount: 590 },
  { kind: 'tour', product: '西湖与乌镇两日慢游', amount: 7070 },
  { kind: 'goods', product: '声屿 监听耳机', amount: 2000 },
  { kind: 'goods', product: '明前龙井 礼盒', amount: 1680 },
];

/** Between an order and its money, in milliseconds. */
const settling = 10 * 86_400_000;

/** Rows whose credited part adds up to what the member has and has drawn, over the past year. */
export function seedIncomes(state: State, member: Member, credited: number): Income[] {
  const direct = invitedBy(state, member.id);
  const people = [
    ...direct.map((person) => ({ ...person, depth: 1 as const })),
    ...invitedByThem(state, member.id).map((person) => ({ ...person, depth: 2 as const })),
  ];
  if (people.length === 0 || credited <= 0) return [];

  const rows: Income[] = [];
  const now = state.clock.now();
  for (let left = credited; left > 0;) {
    const index = rows.length;
    const at = now - (2 + index * 13 + index * index * 0.28) * 3_600_000;
    // Money comes some days after the goods. Two in three come from people whom the member knows.
    const buyers = people.filter(({ depth, joinedAt }) => depth === (index % 3 === 2 ? 2 : 1) && joinedAt < at - settling);
    const person = buyers[index % buyers.length]!;
    const purchase = bought[index % bought.length]!;
    const waits = index === 1 ? 'free' : index === 2 ? 'held' : undefined;
    const amount = waits ? purchase.amount : Math.min(left, purchase.amount);
    const { name, avatar, level, depth } = person;
    rows.push({
      ...purchase,
      id: index + 1,
      name,
      avatar,
      level,
      depth,
      amount,
      at,
      state: waits ?? 'credited',
      movedAt: !waits && index % 5 === 4 ? at + 3_600_000 : undefined,
    });
    if (!waits) left -= amount;
  }
  return rows;
}
