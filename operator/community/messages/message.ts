import type { Member } from '../../people/member';

/** The cards of the message centre, from top to bottom. */
export type Channel = 'notice' | 'commission' | 'trade' | 'activity' | 'product';
export const channels: readonly Channel[] = ['notice', 'commission', 'trade', 'activity', 'product'];

/** The numbers under which lists ask for a channel. */
export const channelsByNumber: Record<string, Channel> = { 14: 'notice', 30: 'commission', 999: 'activity' };

/** Where a message leads: a jump record as the app follows it. */
export type Jump = Record<string, unknown>;

export interface Message {
  id: string;
  channel: Channel;
  title: string;
  summary: string;
  /** In milliseconds. */
  time: number;
  picture?: string;
  jump?: Jump;
  /** What a trade message tells, line by line. */
  facts?: [string, string][];
  /** Its own page, in HTML. */
  page?: string;
  author?: string;
  /** 1 offers a new version of the app. */
  flag?: number;
  /** The tour that the page sells. */
  tourId?: number;
}

/** A message written once, for whoever reads it. */
export interface Draft extends Omit<Message, 'id' | 'channel' | 'time' | 'jump'> {
  daysAgo: number;
  /** For messages that other pages lead to. */
  id?: string;
  jump?: Jump | ((reader: Member | undefined) => Jump);
}
