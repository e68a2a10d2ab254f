import { WX_OPEN_APPID } from '../../core/env/editions';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asNumber, type Id } from '../../core/util/read';
import type { LinkCard, ShareScene } from '../../platform/wechat/types';
import { isWeChatInstalled, shareLink, shareMiniProgram, sharePicture } from '../../platform/wechat/wechat';
import { ShareRecordState, type ShareRecordKind } from './shareCodes';
import { awaitShareResult } from './shareResult';
import { ShareService } from './ShareService';

/** A page of the mini-program, as a card in a chat. */
export type MiniProgramShareCard = {
  webpageUrl: string;
  path: string;
  title: string;
  desc: string;
  thumbUrl?: string;
  userName: string;
};

export type ShareOptions = {
  /** What the server is told, and may reward. `failures`: also of shares that came to nothing. */
  record?: { kind: ShareRecordKind; itemId?: Id; failures?: boolean };
  successToast?: string;
  onReward?: (coins: number) => void;
};

/** Shares to WeChat from one screen. */
export class WeChatShare {
  readonly service: ShareService;

  constructor(private readonly needs: Pick<ScreenContext, 'HUD' | 'events' | 'api' | 'appStore' | 'life'>) {
    this.service = new ShareService(needs);
  }

  card(card: MiniProgramShareCard, picture = '', options?: ShareOptions): Promise<void> {
    const { webpageUrl, path, title, desc, userName } = card;
    return this.share(
      () => shareMiniProgram({ openAppId: WX_OPEN_APPID, webpageUrl, path, title, desc, picture, userName }),
      options,
    );
  }

  picture(address: string, scene: ShareScene, options?: ShareOptions): Promise<void> {
    return this.share(() => sharePicture(address, scene), options);
  }

  link(link: LinkCard, scene: ShareScene, options?: ShareOptions): Promise<void> {
    return this.share(() => shareLink(link, scene), options);
  }

  private async share(handOver: () => Promise<boolean>, options: ShareOptions = {}): Promise<void> {
    const { HUD, events, appStore, life } = this.needs;
    if (!(await isWeChatInstalled())) {
      HUD.show('没有安装微信软件，请您安装微信之后再试');
      return;
    }
    if (life.ended) return;
    const sharer = appStore.id;
    const finish = (shared: boolean) => {
      forget();
      if (appStore.id === sharer) void this.finish(shared, options);
    };
    const forget = life.onEnd(awaitShareResult(events, finish));
    if (!(await handOver())) finish(false);
  }

  private async finish(shared: boolean, options: ShareOptions): Promise<void> {
    const { record, successToast, onReward } = options;
    this.needs.HUD.show(shared ? successToast : '分享失败');
    if (!record || !(shared || record.failures)) return;
    const state = shared ? ShareRecordState.shared : ShareRecordState.failed;
    const outcome = await this.service.postShare(record.kind, state, record.itemId);
    const coins = isOk(outcome) ? asNumber(outcome.reply.coin) : 0;
    if (!shared || coins <= 0) return;
    this.needs.events.emit('shareSuccess');
    onReward?.(coins);
  }
}
