import { BaseUrl } from '../../core/api/hosts';
import { CheckIsUserUrl } from '../../core/api/mainPaths';
import type { Api } from '../../core/request/api';
import { pathSegment, type Outcome } from '../../core/request/reply';

/** Whether a phone number is a member's: with code 200 the reply's `exists` says 1 or 0. */
export function askKnownUser(api: Api, phoneNumber: string): Promise<Outcome> {
  return api.get(BaseUrl + CheckIsUserUrl + pathSegment(phoneNumber));
}
