import { BaseUrlWithoutApp } from '../../core/api/hosts';
import { ClickLike, Download, MaterislIndex, MaterislIndexLogin } from '../../core/api/mainRootPaths';
import { isOk, messageOf, pathSegment } from '../../core/request/reply';
import { KeyedLatch } from '../../core/screen/KeyedLatch';
import { Pager } from '../../core/screen/Pager';
import { pageEnd } from '../../core/screen/pages';
import type { LoadNeeds } from '../../core/screen/Source';
import { makeModel } from '../../core/util/makeModel';
import { asId, asNumber, asRecord, asRecords, asText, type Id, type Json } from '../../core/util/read';
import { saveImage } from '../../platform/album/album';
import { copyText } from '../../platform/clipboard/clipboard';
import { Likes } from '../shared/Likes';

const readMaterial = (record: Json) => ({
  aid: asId(record.aid),
  name: asText(record.nickName),
  avatar: asText(record.pic),
  time: asText(record.createTime),
  text: asText(record.title),
  picture: asText(record.coverImg),
  /** Height by width. */
  ratio: asNumber(record.coverImgHeight) / asNumber(record.coverImgWidth) || 0.6,
  isLiked: asNumber(record.clickLike) === 1,
  likes: asNumber(record.clickLikeNum),
  downloads: asNumber(record.downloadNum),
});

export type Material = ReturnType<typeof readMaterial>;

/** Words and pictures that members may pass on. */
export class MaterialModel {
  tabs: { kind: number; name: string }[] = [];
  typeId = 0;
  /** The picture that is seen large. */
  shown = '';
  readonly pager: Pager<Material>;
  private readonly likes = new Likes();
  private readonly saving = new KeyedLatch<Id>();

  constructor(
    private readonly needs: LoadNeeds,
    typeId: number,
  ) {
    makeModel(this);
    this.typeId = typeId;
    const { appStore } = needs;
    this.pager = new Pager(needs, {
      ask: (api, page) => {
        const list = (path: string) => `${BaseUrlWithoutApp + path + pathSegment(this.typeId)}/10/${page}`;
        return appStore.isLogin ? api.get(list(MaterislIndexLogin)) : api.get(list(MaterislIndex), {}, { as: 'system' });
      },
      end: pageEnd.empty,
      rows: ({ data }) => asRecords(asRecord(asRecord(data).articleList).list).map(readMaterial),
      keyOf: ({ aid }) => aid,
      member: 'orVisitor',
      onReply: ({ data }) => {
        this.tabs = asRecords(asRecord(data).subTypeList).map((type) => ({
          kind: asNumber(type.typeId),
          name: asText(type.typeName),
        }));
      },
    });
  }

  start(): void {
    void this.pager.load();
  }

  choose(typeId: number): void {
    this.typeId = typeId;
    void this.pager.load();
  }

  async like({ aid }: Material): Promise<void> {
    const { api, HUD, requireLogin } = this.needs;
    if (!requireLogin({ toast: false })) return;
    await this.likes.run(aid, {
      isLiked: () => this.pager.rows.find((row) => row.aid === aid)?.isLiked,
      read: () => this.pager.renew(),
      turn: async () => {
        const outcome = await api.post(BaseUrlWithoutApp + ClickLike, { aid }, { as: 'member' });
        HUD.show(messageOf(outcome));
        if (isOk(outcome))
          this.change(aid, (row) => ({ ...row, isLiked: !row.isLiked, likes: row.likes + (row.isLiked ? -1 : 1) }));
        return outcome;
      },
    });
  }

  async save({ aid, picture }: Material): Promise<void> {
    const { api, HUD } = this.needs;
    await this.saving.run(aid, async () => {
      if (!(await saveImage(picture))) return HUD.show('图片保存失败');
      HUD.done('图片保存成功');
      const outcome = await api.post(BaseUrlWithoutApp + Download, { aid });
      if (isOk(outcome)) this.change(aid, (row) => ({ ...row, downloads: row.downloads + 1 }));
    });
  }

  async copy({ text }: Material): Promise<void> {
    if (await copyText(text)) this.needs.HUD.done('复制成功');
  }

  show(picture: string): void {
    this.shown = picture;
  }

  hide(): void {
    this.shown = '';
  }

  private change(aid: Id, next: (row: Material) => Material): void {
    this.pager.change((row) => (row.aid === aid ? next(row) : row));
  }
}
