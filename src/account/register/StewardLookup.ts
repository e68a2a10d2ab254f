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
  /** Only a steward that is on show is sent with the form. */
  found: { avatar: string; name: string; companyId: string } | undefined = undefined;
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
    if (isOk(outcome)) {
      const { avatar, name, companyId } = asRecord(outcome.reply.data);
      this.found = { avatar: asText(avatar), name: asText(name), companyId: asText(companyId) };
    } else {
      this.found = undefined;
      this.say(messageOf(outcome));
    }
  }
}
