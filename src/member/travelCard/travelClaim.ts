import { BaseUrl } from '../../core/api/hosts';
import { TrvaelCardApplyUrl } from '../../core/api/mainPaths';
import type { Loader } from '../../core/screen/Loader';
import type { Json } from '../../core/util/read';
import { Claim, type ClaimNeeds } from '../shared/Claim';
import { claimState } from './travelCards';

export const isClaimed = (give: number) => give === claimState.issued || give === claimState.waiting;

/** Takes the annual card of a kind, which the partner issues later. */
export const travelClaim = (
  needs: ClaimNeeds,
  right: Pick<Loader<{ give: number }>, 'value' | 'load'>,
  type: number,
  onTaken: (reply?: Json) => unknown = (reply) => reply && right.load(),
) =>
  new Claim(needs, {
    right,
    isTaken: () => isClaimed(right.value?.give ?? NaN),
    send: (api) => api.post(BaseUrl + TrvaelCardApplyUrl, { type, areaId: 0 }, { as: 'member' }),
    onTaken,
  });
