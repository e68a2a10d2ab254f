/*
 * Runs a campaign with two phases, only one of which is loaded further. Start asks for the phase
 * alone; a reaction to its value then loads either the progress and the winners, or the share page
 * and its invitation. A claim is checked against the loaded progress before it is posted, and its
 * outcome is written back there, so the screen follows without a second source of truth.
 */
import { reaction } from 'mobx';

import { BaseUrl } from '../../core/api/hosts';
import {
  memberAwardGifts,
  memberInvited,
  memberInvitedShareIndex,
  memberInvitedShareList,
  memberInvitedShareListHeader,
  memberInvitedShareUrl,
} from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import { Latch } from '../../core/screen/Latch';
import { Loader } from '../../core/screen/Loader';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { invitation } from '../shared/invitation';
import { festivalPage } from './miniProgramPages';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'loading'>;

function readProgress({ data }: Json) {
  // Whatever its name suggests, a hadReceive of 1 means that the gift can be claimed. Only an
  // isMember of false or 0 denies the card; a missing one falls back to 1 and counts as holding
  // it.
  const { invitedNum, endTime, hadReceive, isMember } = asRecord(data);
  return {
    invited: asNumber(invitedNum),
    end: asText(endTime),
    canClaim: asNumber(hadReceive) === 1,
    holdsCard: isMember !== false && asNumber(isMember, 1) !== 0,
  };
}

const readWinners = ({ data }: Json) =>
  asRecords(asRecord(data).list).map((row) => ({
    avatar: asText(row.url),
    name: asText(row.trueName),
    invited: asText(row.invitedNum),
  }));

const friendsForGift = 100;

/** While the campaign runs, the way to its gift; afterwards a page to share. */
export class InviteMemberModel {
  readonly phase: Loader<{ isOver: boolean }>;
  readonly progress: Loader<ReturnType<typeof readProgress>>;
  readonly winners: Pager<ReturnType<typeof readWinners>[number]>;
  readonly sharePage: Loader<{ title: string; picture: string }>;
  readonly invite: ReturnType<typeof invitation>;
  readonly claiming = new Latch();

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const member = true;
    this.phase = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + memberInvited),
      read: ({ data }) => ({ isOver: asNumber(asRecord(data).overTime) === 1 }),
      member,
    });
    this.progress = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + memberInvitedShareListHeader),
      read: readProgress,
      member,
    });
    this.winners = new Pager(needs, {
      ask: (api, page) => api.get(`${BaseUrl}${memberInvitedShareList}${page}/10`),
      end: pageEnd.short(),
      rows: readWinners,
      member,
    });
    this.sharePage = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + memberInvitedShareIndex),
      read: ({ data }) => ({ title: asText(asRecord(data).title), picture: asText(asRecord(data).url) }),
      member,
    });
    this.invite = invitation(needs, { source: memberInvitedShareUrl, page: festivalPage });
    // The reaction runs on changes only, so it must stand before start loads the phase. It gets
    // follow without its object, which needs the binding done by makeModel above. Handing its
    // disposer to onEnd stops it with the screen.
    needs.life.onEnd(reaction(() => this.phase.value, this.follow));
  }

  start(): void {
    void this.phase.load();
  }

  async claim(): Promise<void> {
    const { HUD } = this.needs;
    // The card is checked first, then the count, then the gift: 99 friends bring the second
    // message, 100 pass. Someone who passes both but has nothing to claim gets no message. The
    // latch keeps a second tap from posting while the first request runs.
    const { holdsCard, invited, canClaim } = this.progress.value ?? {};
    if (!holdsCard) HUD.show('很遗憾，您还不是精英卡会员,请开通后再来领取！', 1.5);
    else if (!invited || invited < friendsForGift) HUD.show('很遗憾，您的直推会员数未到100人，请继续加油吧！', 1.5);
    else if (canClaim) await this.claiming.run(this.request);
  }

  private follow(phase: { isOver: boolean } | undefined): void {
    if (phase?.isOver) {
      void this.sharePage.load();
      this.invite.load();
    } else if (phase) {
      void this.progress.load();
      void this.winners.load();
    }
  }

  private async request(): Promise<void> {
    const outcome = await this.needs.api.post(BaseUrl + memberAwardGifts, {}, { as: 'member' });
    this.needs.HUD.show(messageOf(outcome), 1.5);
    // A good reply alone is not enough; its status must be 1 as well. Only then is canClaim
    // cleared on the spot, with the other progress values copied over, as set replaces the whole
    // value.
    const isGiven = isOk(outcome) && asNumber(asRecord(outcome.reply.data).status) === 1;
    if (isGiven && this.progress.value) this.progress.set({ ...this.progress.value, canClaim: false });
    // The gift may have been given all the same.
    else if (outcome.kind === 'none') await this.progress.load();
  }
}
