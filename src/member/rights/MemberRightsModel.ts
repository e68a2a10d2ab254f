import { BaseUrl } from '../../core/api/hosts';
import { MemberRightsUrl, RightsUrl } from '../../core/api/mainPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asRecords, asText, type Json } from '../../core/util/read';
import { openExternal } from '../../platform/openUrl/openUrl';
import { readRights, type RightItem } from './cardRights';
import { applyForCard } from './RightsFrame';

type Needs = LoadNeeds & Pick<ScreenContext, 'navigator'>;
type LevelRights = { level: string; title: string; rights: RightItem[] };

const readLevels = ({ list }: Json): LevelRights[] =>
  asRecords(list).map(({ level, title, list: rights }) => ({
    level: asText(level),
    title: asText(title),
    rights: readRights(rights),
  }));

/** One level without a name: what the elite card gives. */
const readElite = ({ list }: Json): LevelRights[] => [{ level: '', title: '', rights: readRights(list) }];

/** What membership gives: each level's rights, or those of the elite card with the way to buy it. */
export class MemberRightsModel {
  readonly content: Loader<{ levels: LevelRights[]; url: string }>;
  currentIndex = 0;

  constructor(
    private readonly needs: Needs,
    readonly byLevel: boolean,
  ) {
    makeModel(this);
    this.content = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + (byLevel ? MemberRightsUrl : RightsUrl)),
      // The list counts, whatever the answer says of itself.
      accept: ({ reply }) => Array.isArray(reply?.list),
      read: (reply) => ({ levels: (byLevel ? readLevels : readElite)(reply), url: asText(reply.url) }),
    });
  }

  load(): void {
    void this.content.load();
  }

  get labels(): string[] {
    return this.byLevel ? (this.content.value?.levels ?? []).map(({ level }) => level) : [];
  }

  onTabPress(index: number): void {
    this.currentIndex = index;
  }

  buy(): void {
    const { navigator, requireLogin } = this.needs;
    if (requireLogin({ toast: false, scene: 'right' })) navigator.push('buyCard', { cardType: 1 });
  }

  openCreditCard(): void {
    applyForCard(this.needs);
  }

  openMore(): void {
    void openExternal(this.content.value?.url ?? '');
  }
}
