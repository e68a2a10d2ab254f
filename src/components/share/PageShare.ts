import { onMemberChange } from '../../core/screen/onMemberChange';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { saveImage } from '../../platform/album/album';
import type { LinkCard, ShareScene } from '../../platform/wechat/types';
import { isWeChatInstalled } from '../../platform/wechat/wechat';
import { WeChatShare, type MiniProgramShareCard, type ShareOptions } from './WeChatShare';

type Needs = Pick<ScreenContext, 'HUD' | 'loading' | 'events' | 'api' | 'appStore' | 'life' | 'requireLogin'>;
type Card = MiniProgramShareCard | undefined;

/** What a page can share. Each way that is given has its button in the sheet. */
export type ShareWays = {
  /** To a chat, as a card of the mini-program. */
  card: () => Card | Promise<Card>;
  /** The picture on the card, where it is not the card's own thumbnail. */
  cardPicture?: () => string;
  /** To the circle of friends, as a link. */
  link?: () => LinkCard;
  /** The address of a poster, fetched when first shown. */
  poster?: () => Promise<string | undefined>;
  /** Pictures to choose from and to save, in place of the list of ways. */
  pictures?: () => readonly string[];
  /** The member takes hold of the pictures: time to fetch a second one. */
  onDrag?: () => void;
  /** Why there is nothing to share now. */
  refusal?: () => string | undefined;
  /** What the server is told, and may reward. */
  record?: () => ShareOptions['record'];
  /** Said when WeChat has it; without it a share that went well says nothing. */
  successToast?: string;
  /** Coins for a share are shown, and not only added. */
  showsReward?: boolean;
};

/** Thrown by a way that was refused: what the member is told instead of a general failure. */
export class ShareRefusal extends Error {}

type Sheet = 'ways' | 'poster' | 'pictures' | 'reward';

/** All that a page shares: its buttons are `ShareButton`s, its sheets one `ShareSheets`. */
export class PageShare {
  /** Without WeChat there is no button. */
  isInstalled = false;
  sheet: Sheet | undefined = undefined;
  poster = '';
  private fetching = false;
  private readonly weChat: WeChatShare;

  constructor(
    private readonly needs: Needs,
    readonly ways: ShareWays,
  ) {
    makeModel(this);
    this.weChat = new WeChatShare(needs);
    onMemberChange(needs, () => {
      this.poster = '';
      this.close();
    });
    void isWeChatInstalled().then((answer) => {
      this.isInstalled = answer;
    });
  }

  async open(): Promise<void> {
    const { HUD, requireLogin } = this.needs;
    const refusal = this.ways.refusal?.();
    if (refusal) HUD.show(refusal);
    else if (!requireLogin({ delay: 500 })) return;
    else if (!this.ways.pictures) this.sheet = 'ways';
    else if (await this.fetch(this.ways.card, '获取分享信息失败!')) this.sheet = 'pictures';
  }

  close(): void {
    this.sheet = undefined;
  }

  async shareCard(): Promise<void> {
    this.close();
    const card = await this.fetch(this.ways.card, '获取分享信息失败!');
    if (card) await this.weChat.card(card, this.ways.cardPicture?.() ?? card.thumbUrl, this.options);
  }

  async shareLink(): Promise<void> {
    this.close();
    if (this.ways.link) await this.weChat.link(this.ways.link(), 'timeline', this.options);
  }

  async showPoster(): Promise<void> {
    this.sheet = 'poster';
    await this.fetchPoster();
  }

  async sharePoster(scene: ShareScene): Promise<void> {
    this.close();
    const poster = this.poster || (await this.fetchPoster());
    if (poster) await this.weChat.picture(poster, scene, this.options);
  }

  async save(picture: string | undefined): Promise<void> {
    this.close();
    const saved = await saveImage(picture ?? '');
    if (saved) this.needs.HUD.done('保存成功');
    else this.needs.HUD.show('保存失败');
  }

  private get options(): ShareOptions {
    const { record, successToast, showsReward } = this.ways;
    const onReward = () => {
      this.sheet = 'reward';
    };
    return { record: record?.(), successToast, onReward: showsReward ? onReward : undefined };
  }

  private async fetchPoster(): Promise<string> {
    if (!this.poster) this.poster = (await this.fetch(this.ways.poster, '获取海报信息失败!')) ?? '';
    return this.poster;
  }

  /** What comes after the member changed would credit the former one. */
  private async fetch<T>(ask: (() => T | Promise<T>) | undefined, failure: string): Promise<T | undefined> {
    if (!ask || this.fetching) return undefined;
    const { appStore, HUD, life, loading } = this.needs;
    const member = appStore.id;
    const uncover = loading.cover();
    this.fetching = true;
    let told = failure;
    let value: T | undefined;
    try {
      value = await ask();
    } catch (reason) {
      if (reason instanceof ShareRefusal) told = reason.message;
    }
    this.fetching = false;
    uncover();
    if (appStore.id !== member || life.ended) return undefined;
    if (!value) HUD.show(told);
    return value;
  }
}
