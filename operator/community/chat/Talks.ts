import { Refusal } from '../../kernel/replies';
import { slice, type State } from '../../kernel/state';
import type { Member } from '../../people/member';
import { demo } from '../../people/seeds';
import { findPerson, invitedBy } from '../../wallet/team';
import { answerTo, seedTalks } from './words';

export interface Said {
  id: number;
  from: number;
  to: number[];
  text: string;
  time: number;
  /** Names what was sent to several at once. */
  group?: string;
}

/** Whom a member talks with: one person, or those of an earlier message to several. */
export interface Session {
  peer?: number;
  group?: string;
  last: Said;
}

/** Everything that members have said to each other, the newest first. */
export class Talks {
  private said: Said[] = [];
  /** The last message that somebody has seen of somebody else. */
  private readonly seen = new Map<string, number>();

  constructor(private readonly state: State) {
    // Who has joined since was not here a month ago.
    for (const { id, parentId, nickName, joinedAt } of state.members.all())
      if (parentId && !joinedAt && id !== demo.cardHolder.id && id !== demo.inviter.id)
        this.add({
          from: parentId,
          to: [id],
          text: `${nickName}您好，我是您的专属管家，有事随时找我。`,
          time: state.clock.moment(-30, 10).getTime(),
        });
    const people = invitedBy(state, demo.cardHolder.id)
      .filter(({ joinedAt }) => state.clock.daysSince(joinedAt) > 3)
      .map(({ id }) => id);
    for (const { minutesAgo, ...said } of seedTalks(people)) this.add({ ...said, time: state.clock.now() - minutesAgo * 60_000 });
    this.seen.set(`${demo.cardHolder.id} ${demo.inviter.id}`, this.between(demo.cardHolder.id, demo.inviter.id)[2]!.id);
  }

  between(one: number, other: number): Said[] {
    return this.said.filter(({ from, to }) => (from === one && to.includes(other)) || (from === other && to.includes(one)));
  }

  ofGroup(group: string, from: number): Said[] {
    const all = this.said.filter((one) => one.group === group && one.from === from);
    if (all.length === 0) throw new Refusal('群发记录不存在');
    return all;
  }

  unread(reader: number, peer: number): number {
    const seen = this.seen.get(`${reader} ${peer}`) ?? 0;
    return this.said.filter(({ id, from, to }) => from === peer && to.includes(reader) && id > seen).length;
  }

  see(reader: number, peer: number): void {
    this.seen.set(`${reader} ${peer}`, this.said[0]?.id ?? 0);
  }

  /** Each person and each group once, by their last message. */
  sessions(of: number): Session[] {
    const known = new Set<number | string>();
    return this.said.flatMap((last): Session[] => {
      const { from, to, group } = last;
      if (from !== of && !to.includes(of)) return [];
      const isGroup = group !== undefined && from === of;
      const session = isGroup ? { group, last } : { peer: from === of ? to[0]! : from, last };
      const name = session.group ?? session.peer!;
      if (known.has(name)) return [];
      known.add(name);
      return [session];
    });
  }

  /** One person answers at once; of several, the first does. */
  send(sender: Member, to: number[], text: string, isGroup: boolean): void {
    if (!text) throw new Refusal('消息内容不能为空');
    if (to.length === 0 || to.some((id) => !findPerson(this.state, id))) throw new Refusal('请选择接收人');
    const time = this.state.clock.now();
    const same = this.said.find((one) => one.group && one.from === sender.id && String(one.to) === String(to));
    const group = isGroup ? (same?.group ?? `g${sender.id}-${time}`) : undefined;
    this.add({ from: sender.id, to, text, time, group });
    this.add({ from: to[0]!, to: [sender.id], text: answerTo(text, to[0] === sender.parentId), time });
  }

  private add(said: Omit<Said, 'id'>): void {
    this.said = [{ ...said, id: this.said.length + 1 }, ...this.said];
  }
}

export const talks = slice((state) => new Talks(state));
