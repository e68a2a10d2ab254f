import type { ScreenContext } from '../../core/screen/screenContext';
import { Event } from '../../core/events/appEvents';
import { makeModel } from '../../core/util/makeModel';
import { saveImage } from '../../platform/album/album';
import { isWeChatInstalled } from '../../platform/wechat/wechat';
import { ShareRecordKind } from './shareCodes';
import { WeChatShare, type MiniProgramShareCard } from './WeChatShare';

type Needs = Pick<ScreenContext, 'HUD' | 'loading' | 'events' | 'api' | 'appStore' | 'life' | 'requireLogin'>;
export type GetShareCard = (picture: number) => Promise<MiniProgramShareCard | undefined>;

/** The share button of a page: its card is fetched once per member, when first asked for. */
export class SharePoster {
  isInstalledWX = false;
  isShowShareDialog = false;
  private miniData: MiniProgramShareCard | undefined = undefined;
  private fetching = false;
  private readonly weChat: WeChatShare;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.weChat = new WeChatShare(needs);
    needs.life.on(Event.DEVICE_EVENT_USER_LOGIN_CHANGE, () => {
      this.miniData = undefined;
    });
  }

  async start(): Promise<void> {
    this.isInstalledWX = await isWeChatInstalled();
  }

  async open(getShareMiniData?: GetShareCard): Promise<void> {
    if (!this.needs.requireLogin({ delay: 500 }) || this.fetching) return;
    this.miniData ??= await this.fetchCard(getShareMiniData);
    if (this.miniData) this.isShowShareDialog = true;
    else this.needs.life.later(100, () => this.needs.HUD.show('获取分享信息失败!'));
  }

  close(): void {
    this.isShowShareDialog = false;
  }

  async save(picture: string | undefined): Promise<void> {
    this.close();
    const saved = await saveImage(picture ?? '');
    this.needs.HUD.show(saved ? '保存成功' : '保存失败');
  }

  async shareToFriend(picture?: string): Promise<void> {
    this.close();
    if (this.miniData) await this.weChat.card(this.miniData, picture, { record: { kind: ShareRecordKind.goods } });
  }

  /** A card that comes after the member changed would credit the former one. */
  private async fetchCard(getShareMiniData?: GetShareCard): Promise<MiniProgramShareCard | undefined> {
    if (!getShareMiniData) return undefined;
    const { appStore, loading } = this.needs;
    const member = appStore.id;
    const uncover = loading.cover();
    this.fetching = true;
    try {
      const card = await getShareMiniData(1);
      return appStore.id === member ? card : undefined;
    } catch {
      return undefined;
    } finally {
      this.fetching = false;
      uncover();
    }
  }
}
