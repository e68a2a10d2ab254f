import { BaseUrl } from '../../core/api/hosts';
import { LoginV3Url, UnLoginV3Url } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, type Json } from '../../core/util/read';
import { isConnected } from '../../platform/network/network';

const readCard = ({ type, id, title, subTitle, litpic }: Json) => ({
  /** 1 below its picture, 2 beside it. */
  type: asNumber(type),
  id: asId(id),
  title: asText(title),
  subTitle: asText(subTitle),
  picture: asText(litpic),
});

const readHome = ({ head, list, messageTotal, readTotal }: Json) => ({
  greeting: asText(asRecord(head).text),
  icon: asText(asRecord(head).icon),
  unread: asNumber(messageTotal) - asNumber(readTotal),
  cards: asRecords(list)
    .map(readCard)
    .filter(({ type }) => type === 1 || type === 2),
});

export type MessageHome = ReturnType<typeof readHome>;
export type HomeCard = MessageHome['cards'][number];
type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;

/** The older home of the messages: a greeting, the way to the message centre, and articles. */
export class MessageHomeModel {
  readonly home: Loader<MessageHome>;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    const { appStore, HUD, life } = needs;
    this.home = new Loader(needs, {
      ask: async (api) => {
        if (!(await isConnected())) {
          HUD.showOnTop('请检查网络连接!');
          return { kind: 'none' };
        }
        if (!appStore.isLogin) return api.get(BaseUrl + UnLoginV3Url, {}, { as: 'system' });
        const outcome = await api.get(BaseUrl + LoginV3Url);
        if (outcome.kind === 'expired') HUD.showOnTop('登录过期，请重新登录');
        return outcome;
      },
      read: readHome,
      member: 'orVisitor',
      renews: true,
    });
    life.on('setReaded', () => void this.home.load());
  }

  get isLogin(): boolean {
    return this.needs.appStore.isLogin;
  }

  start(): void {
    void this.home.load();
  }

  openCentre(): void {
    this.needs.navigator.push('VeskNoticePage');
  }

  openCard({ id }: HomeCard): void {
    this.needs.navigator.push('webView', { id });
  }

  /** Members show their code to others; a visitor becomes one. */
  join(): void {
    this.needs.navigator.push(this.isLogin ? 'myQrCode' : 'login', {}, 'bottom');
  }
}
