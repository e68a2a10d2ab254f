/*
 * Hands out what members need for sharing: addresses of poster pictures, an invitation link that
 * carries their own code, and coins for a reported share. The posters are just paths with a size,
 * so nothing is drawn while these calls are answered. Rewarded shares are remembered in the
 * operator's state, which is what stops a second payment.
 */
import { GetShareUrlUrl, RecordShareUrl } from '../../src/core/api/mainPaths';
import { GetHotelPosterUrl, ShareHotelUrl } from '../../src/core/api/mainRootPaths';
import { getCommonSharePosterUrl } from '../../src/core/api/shopPaths';
import { ShareLineLimitImageUrl } from '../../src/core/api/tourPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import { slice } from '../kernel/state';
import type { Operator } from '../operator';
import { moveCoins } from '../wallet/coins';
import { sharedPages } from './sharedPages';

const poster = 'size=558x897';
/** On the posters of the mall's lists, by their number. */
const things = [
  'bag',
  'snack',
  'watch',
  'perfume',
  'lamp',
  'sneaker',
  'headphones',
  'camera',
  'lipstick',
  'bear',
  'fruit',
  'pan',
  'phone',
];

/** Shares that were already rewarded: once per member and item. */
const rewardedShares = slice(() => new Set<string>());
const shareReward = 5;

/** The pictures that members share, and what they earn by it. */
export function shareEndpoints(op: Operator): void {
  sharedPages(op);
  // The number wraps around the 13 things: 0 gives the bag, 13 the bag again and 15 the watch.
  op.on('GET', at.shop + getCommonSharePosterUrl, (call) =>
    ok({ img: `/pictures/campaign/invite-${things[call.number('shareType') % things.length]}.svg?text=好物推荐|和我一起逛` }),
  );
  op.on('POST', at.mainRoot + ShareHotelUrl, (call) => ok({ img: `/pictures/hotel/${call.number('id')}.svg?size=500x400` }));
  op.on('GET', at.mainRoot + GetHotelPosterUrl, (call) => ok({ img: `/pictures/hotel/${call.number('hotelId')}.svg?${poster}` }));
  op.on('GET', at.tour + ShareLineLimitImageUrl, (call) =>
    ok({ img: `/pictures/tour/${Number(call.segments[0])}.svg?${poster}` }),
  );
  op.onMember('POST', at.main + GetShareUrlUrl, (call) =>
    ok({ url: `${call.origin}/web/register?reCode=${call.member.reCode}` }),
  );

  op.onMember('GET', at.main + RecordShareUrl, (call, state) => {
    const [outcome, kind, item] = call.segments;
    // Member 7 sharing item 31 of kind 2 gives "7 2 31", so another member or another kind earns
    // separately.
    const share = [call.member.id, kind, item].join(' ');
    const rewarded = state.get(rewardedShares);
    // An outcome other than "1" is not remembered, so a later success with the same item still
    // earns its coins. A repeated one gets 0 and no error.
    if (outcome !== '1' || rewarded.has(share)) return ok({ coin: 0 });
    // Remembered before the coins move, so the same share reported again finds the entry.
    rewarded.add(share);
    moveCoins(state, call.member, shareReward, '分享奖励');
    return ok({ coin: shareReward });
  });
}
