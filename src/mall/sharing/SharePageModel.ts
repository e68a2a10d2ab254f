import { ShareRecordKind } from '../../components/share/shareCodes';
import { WeChatShare, type MiniProgramShareCard } from '../../components/share/WeChatShare';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecords, asWebAddress } from '../../core/util/read';

export type SharePageParams = {
  showImages: string[];
  shareUseImage: string;
  showSharePage?: () => void;
  card?: MiniProgramShareCard;
};

/** Pictures come as records; a link brings them as the JSON text of the same. */
export function readPictures(value: unknown): string[] {
  let list = value;
  if (typeof value === 'string') {
    try {
      list = JSON.parse(decodeURIComponent(value));
    } catch {
      return [];
    }
  }
  return asRecords(list).flatMap(({ url }) => asWebAddress(url) ?? []);
}

export class SharePageModel {
  private readonly weChat: WeChatShare;

  constructor(
    private readonly needs: ScreenContext,
    readonly params: SharePageParams,
  ) {
    this.weChat = new WeChatShare(needs);
  }

  /** What saving means is the opener's affair. */
  save(): void {
    this.params.showSharePage?.();
  }

  async share(): Promise<void> {
    const { card, shareUseImage, showSharePage } = this.params;
    showSharePage?.();
    if (card) await this.weChat.card(card, shareUseImage, { record: { kind: ShareRecordKind.goods } });
    else this.needs.HUD.show('获取分享信息失败!');
  }

  close(): void {
    this.needs.navigator.pop();
  }
}
