import { BaseUrl } from '../../core/api/hosts';
import { msgDescAfterLoginUrl, msgDescBeforeLoginUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asNumber, asRecord, asText, type Json } from '../../core/util/read';
import { channels, type Channel } from './channels';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** The newest words of every channel, and how much of each is still to be read. */
export class MessageCentreModel {
  readonly channels = channels();
  readonly digest: Loader<Json>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const { appStore, life } = needs;
    this.digest = new Loader(needs, {
      ask: (api) =>
        appStore.isLogin
          ? api.get(BaseUrl + msgDescAfterLoginUrl)
          : api.get(BaseUrl + msgDescBeforeLoginUrl, {}, { as: 'system' }),
      read: ({ data }) => asRecord(data),
      member: 'orVisitor',
      renews: true,
    });
    life.on('setReaded', () => void this.digest.load());
  }

  start(): void {
    void this.digest.load();
  }

  /** Keeps its line until it is known. */
  textOf({ text }: Channel): string {
    return this.digest.value ? asText(this.digest.value[text]) || '暂无消息' : '\u00a0';
  }

  countOf({ count }: Channel): number {
    return asNumber(this.digest.value?.[count]);
  }

  open({ id, params, forMembers }: Channel): void {
    const { navigator, requireLogin } = this.needs;
    if (!forMembers || requireLogin({ delay: 500 })) navigator.push(id, params as never);
  }
}
