import { settings } from '../env/settings';
import { md5 } from '../util/md5';
import type { Id } from '../util/read';

export const AuthKind = { system: 0, member: 1, leader: 2 } as const;
export type AuthKind = (typeof AuthKind)[keyof typeof AuthKind];

export type Credentials = { kind?: AuthKind; key?: string; memberId?: Id; leaderId?: Id };

/** Made at the moment of sending: the servers compare the whole second. */
export function authorization(credentials: Credentials, now: number): string {
  const { kind, memberId = '', leaderId = '', key = settings.signingKey } = credentials;
  const timestamp = Math.floor(now / 1000) + '000';
  if (kind === AuthKind.member) return `Bearer ${memberId}.${timestamp}.${key}`;
  if (kind === AuthKind.leader) return `Leader ${leaderId}.${memberId}.${timestamp}.${key}`;
  if (kind === AuthKind.system) return `Sys 2001.${timestamp}.${md5(`2001.${timestamp}.${key}`)}`;
  return `${timestamp}.`;
}
