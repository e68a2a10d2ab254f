import type { PageShare } from '../../components/share/PageShare';
import { SHARE_TYPE } from '../../components/share/shareCodes';
import { ShopBaseUrl } from '../../core/api/hosts';
import { jdTypeList, jdTypeListLevel } from '../../core/api/shopPaths';
import { Loader } from '../../core/screen/Loader';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asRecord, asRecords, asText } from '../../core/util/read';
import { ChannelId } from '../shared/channelId';
import { channelCard, mallShare } from '../shared/mallShare';

type JdCategory = { id: string; name: string; picture: string };
type JdGroup = { id: string; name: string; entries: JdCategory[] };

const readCategories = (value: unknown): JdCategory[] =>
  asRecords(value).map(({ goodTypeId, goodTypeName, goodTypeImg }) => ({
    id: asText(goodTypeId),
    name: asText(goodTypeName),
    picture: asText(goodTypeImg),
  }));

const readGroups = (value: unknown): JdGroup[] =>
  asRecords(value).map(({ titleId, title, ThreeLevel }) => ({
    id: asText(titleId),
    name: asText(title),
    entries: readCategories(ThreeLevel),
  }));

const visit = '京东品类页';

/** The JD categories in three levels. The groups shown are always those of the chosen category. */
export class JdCatalogue {
  current = 0;
  readonly categories: Loader<JdCategory[]>;
  readonly groups: Loader<JdGroup[]>;
  readonly share: PageShare;

  constructor(private readonly context: ScreenContext) {
    makeModel(this);
    context.life.visit(visit);
    this.categories = new Loader(context, {
      ask: (api) => api.post(ShopBaseUrl + jdTypeList),
      read: ({ data }) => {
        const { typeFirst, typeTwo } = asRecord(data);
        this.groups.set(readGroups(typeTwo));
        return readCategories(typeFirst);
      },
    });
    this.groups = new Loader(context, {
      ask: (api) => api.post(ShopBaseUrl + jdTypeListLevel, { goodsTypeId: this.categories.value?.[this.current]?.id }),
      read: ({ data }) => readGroups(data),
    });
    this.share = mallShare(context, {
      ...channelCard('jd'),
      path: ({ reCode, uid }) => `page/Dovuzuvi/pages/JDclassification/JDclassification?reCode=${reCode}&uid=${uid}`,
      poster: SHARE_TYPE.JD_SHOP,
    });
  }

  load(): Promise<void> {
    return this.categories.load();
  }

  choose(index: number): void {
    // A tap on an entry whose groups did not come asks for them again.
    if (index === this.current && this.groups.state !== 'failed') return;
    this.current = index;
    this.groups.reset();
    void this.groups.load();
  }

  open(group: JdGroup, entry: JdCategory): void {
    const goodsList = { goodsTypeId: group.id, goodsTypeName: group.name, goodsSubId: entry.id };
    this.context.navigator.push('JingDongPage', goodsList);
  }

  search(): void {
    this.context.navigator.push('ShopSearchResultList', { channelId: String(ChannelId.jd) });
  }
}
