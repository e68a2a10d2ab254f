/*
 * Puts the wallet's handlers on the operator in one call, from the modules for commission,
 * withdrawals, coins, invitations and the campaign.
 */
import type { Operator } from '../operator';
import { campaignEndpoints } from './campaignEndpoints';
import { coinEndpoints } from './coinEndpoints';
import { commissionEndpoints } from './commissionEndpoints';
import { inviteEndpoints } from './inviteEndpoints';
import { withdrawEndpoints } from './withdrawEndpoints';

export function walletEndpoints(op: Operator): void {
  commissionEndpoints(op);
  withdrawEndpoints(op);
  coinEndpoints(op);
  inviteEndpoints(op);
  campaignEndpoints(op);
}
