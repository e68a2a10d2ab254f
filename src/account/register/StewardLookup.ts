import { BaseUrl } from '../../core/api/hosts';
import { GetButlerInfoUrl } from '../../core/api/mainPaths';
import { isOk, messageOf } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Latest } from '../../core/screen/ScreenLife';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asText } from '../../core/util/read';

const lookupType = { phone: 1, invitationCode: 2 } as const;

/** The steward a new account will come under, by its phone number or by its inviter's code. */
export class StewardLookup {
  isShowButlerInfo = false;
  butlerAvatar = '';
  butlerName = '';
  companyId = '';
  private readonly latest: Latest;

  constructor(
    private readonly needs: Pick<ScreenContext, 'api' | 'life'>,
    private readonly say: (text: string) => void,
  ) {
    makeModel(this);
    this.latest = needs.life.latest();
  }

  async find(by: keyof typeof lookupType, sign: string): Promise<void> {
    const body = { sign, type: lookupType[by] };
    const outcome = await this.latest(this.needs.api.post(BaseUrl + GetButlerInfoUrl, body));
    if (!outcome?.reply) return;
    const steward = asRecord(isOk(outcome) ? outcome.reply.data : undefined);
    this.isShowButlerInfo = isOk(outcome);
    this.butlerAvatar = asText(steward.avatar);
    this.butlerName = asText(steward.name);
    // A steward that is not on show must not be sent either.
    this.companyId = asText(steward.companyId);
    if (!this.isShowButlerInfo) this.say(messageOf(outcome));
  }
}
