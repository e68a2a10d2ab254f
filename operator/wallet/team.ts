import { slice, type State } from '../kernel/state';
import { levelName } from '../people/levels';
import { demo, firstMembersJoined } from '../people/seeds';

/** Somebody of a member's network: who came by their invitation, or by one of those. */
export interface Person {
  id: number;
  inviterId: number;
  name: string;
  avatar: string;
  mobile: string;
  level: string;
  joinedAt: number;
}

const ranks = [0, 1, 2, 1, 3];
const first = ['苏禾', '陈屿安', '爱吃桂花糕的小鹿同学在路上', '沈知夏', '许一诺', '何川'];
const surnames = [...'林周吴郑王冯蒋韩杨朱秦尤吕张孔曹严华'];
const givens = ['小满', '一鸣', '思远', '雨桐', '子墨', '安然', '清越', '可欣', '景行', '若溪', '明朗'];

/** Of each member the people invited; of the first member's, some have invited others in turn. */
const sizes = [
  { inviterId: demo.cardHolder.id, count: 35, each: 2 },
  { inviterId: demo.inviter.id, count: 102, each: 0 },
];

/** In hours ago. Most have come lately. */
const firstJoined = 10_000;

const people = slice((state): Person[] => {
  const list: Person[] = [];
  const add = (inviterId: number, hoursAgo: number) => {
    const index = list.length;
    const id = 20_001 + index;
    list.push({
      id,
      inviterId,
      name: first[index] ?? surnames[index % surnames.length]! + givens[(index * 7) % givens.length]!,
      avatar: `/pictures/avatar/${id}.svg`,
      mobile: `13${(index * 7) % 10}****${String(1000 + ((index * 137) % 9000))}`,
      level: levelName(ranks[index % ranks.length]!),
      joinedAt: state.clock.now() - hoursAgo * 3_600_000,
    });
    return id;
  };
  for (const { inviterId, count, each } of sizes) {
    const joined = Array.from({ length: count }, (_, index) => 0.4 + (index / count) ** 2 * firstJoined);
    const direct = joined.map((hoursAgo) => add(inviterId, hoursAgo));
    // Nobody invites others before they have joined, nor at once.
    direct.forEach((id, index) => {
      for (let child = 0; child < each; child++) add(id, joined[index]! * (0.3 + child * 0.4));
    });
  }
  return list;
});

/** Who came by somebody's own invitation, the newest first; other members are among them. */
export function invitedBy(state: State, inviterId: number): Person[] {
  const members = state.members.all().filter(({ parentId }) => parentId === inviterId);
  const asPeople = members.map((member) => ({
    id: member.id,
    inviterId,
    name: member.nickName,
    avatar: member.avatar,
    mobile: member.mobile.replace(/^(\d{3})\d{4}/, '$1****'),
    level: levelName(member.rank),
    joinedAt: member.joinedAt ?? state.clock.moment(-firstMembersJoined).getTime(),
  }));
  return newestFirst([...state.get(people).filter((person) => person.inviterId === inviterId), ...asPeople]);
}

/** The people whom a member's own people have invited. */
export const invitedByThem = (state: State, memberId: number): Person[] =>
  newestFirst(invitedBy(state, memberId).flatMap(({ id }) => invitedBy(state, id))).filter(({ id }) => id !== memberId);

const newestFirst = (list: Person[]) => list.sort((a, b) => b.joinedAt - a.joinedAt);

export function findPerson(state: State, id: number): Pick<Person, 'name' | 'avatar'> | undefined {
  const member = state.members.byId(id);
  return member ? { name: member.nickName, avatar: member.avatar } : state.get(people).find((one) => one.id === id);
}
