/*
 * Keeps the members in memory, starting from the seeds, and finds, adds and logs them in. Lookups
 * hand out the stored objects themselves, so a change to one is a change to the list.
 */
import { createHash } from 'node:crypto';

import type { Clock } from '../kernel/clock';
import { newMember, type Member } from './member';
import { seedMembers } from './seeds';

export class Members {
  private list: Member[] = seedMembers();
  private logins = 0;

  constructor(private readonly clock: Clock) {}

  all(): readonly Member[] {
    return this.list;
  }

  /**
   * Compared as strings, so that 10001 and '10001' find the same member.
   */
  byId(id: number | string): Member | undefined {
    return this.list.find((member) => String(member.id) === String(id));
  }

  byMobile(mobile: string): Member | undefined {
    return this.list.find((member) => member.mobile === mobile);
  }

  byReCode(reCode: string): Member | undefined {
    return this.list.find((member) => member.reCode === reCode);
  }

  /**
   * Members who are logged out have an empty token; without the check, an empty one would find the
   * first of them.
   */
  byToken(token: string): Member | undefined {
    return token ? this.list.find((member) => member.token === token) : undefined;
  }

  /** A new login ends the former one. */
  issueToken(member: Member): string {
    this.logins += 1;
    member.token = createHash('md5').update(`${member.id} ${this.logins}`).digest('hex');
    return member.token;
  }

  add(fields: Partial<Member> & { mobile: string }): Member {
    // The highest seeded id is 10009, so the first new member gets 10010; an empty list would give
    // 10001.
    const id = Math.max(10_000, ...this.list.map((member) => member.id)) + 1;
    // `fields` come last and so win over the defaults and over `joinedAt`.
    const member = { ...newMember(id), joinedAt: this.clock.now(), ...fields };
    this.list.push(member);
    return member;
  }
}
