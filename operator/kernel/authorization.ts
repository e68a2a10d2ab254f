/*
 * Tells from the authorization header who is calling. The forms are tried in turn: signed system
 * header, leader, member, and last a bare time without a name. Leader and member headers both end
 * in memberCaller, which looks the member up by token.
 */
import { createHash } from 'node:crypto';

import type { Member } from '../people/member';
import type { Members } from '../people/members';

/** The development key that the app's build settings name. */
const signingKey = process.env.EXPO_PUBLIC_SIGNING_KEY ?? '5f0c2d7e9b1a48638c4dd2e07f6a91b3';

export type Caller =
  { kind: 'visitor' } | { kind: 'member'; member: Member; leaderId?: string } | { kind: 'expired' } | { kind: 'forged' };

/**
 * The time must end in 000, so it is whole seconds written in milliseconds; the signature covers
 * it as it was sent.
 */
const systemHeader = /^Sys 2001\.(\d+000)\.([0-9a-f]{32})$/;
const memberHeader = /^Bearer ([^.]*)\.\d+000\.(.*)$/;
/**
 * The groups are leader id, member id and token, in this order; the token may itself contain dots.
 */
const leaderHeader = /^Leader ([^.]*)\.([^.]*)\.\d+000\.(.*)$/;
const unnamedHeader = /^\d+000\./;

export function readCaller(header: string | undefined, members: Members): Caller {
  if (!header) return { kind: 'forged' };

  const system = systemHeader.exec(header);
  if (system) {
    const [, time, signature] = system;
    const expected = createHash('md5').update(`2001.${time}.${signingKey}`).digest('hex');
    return { kind: signature === expected ? 'visitor' : 'forged' };
  }

  const leader = leaderHeader.exec(header);
  if (leader) return memberCaller(members, leader[2], leader[3], leader[1]);

  const member = memberHeader.exec(header);
  if (member) return memberCaller(members, member[1], member[2]);

  return { kind: unnamedHeader.test(header) ? 'visitor' : 'forged' };
}

function memberCaller(members: Members, id = '', token = '', leaderId?: string): Caller {
  // Screens that a visitor may see also ask as "member", with nothing to show for it.
  if (!token) return { kind: 'visitor' };
  const member = members.byToken(token);
  // The token must belong to the id named beside it; an unknown token and a mismatch both count as
  // expired.
  return member && String(member.id) === id ? { kind: 'member', member, leaderId } : { kind: 'expired' };
}
