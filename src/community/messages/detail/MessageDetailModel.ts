import { WeChatShare } from '../../../components/share/WeChatShare';
import { BaseUrl } from '../../../core/api/hosts';
import { messageDetails } from '../../../core/api/mainPaths';
import { __IOS__ } from '../../../core/env/device';
import { settings } from '../../../core/env/settings';
import { pathSegment } from '../../../core/request/reply';
import { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import type { LoadNeeds } from '../../../core/screen/Source';
import { makeModel } from '../../../core/util/makeModel';
import { asId, asRecord, asText, type Json } from '../../../core/util/read';
import { openStore } from '../../../platform/openUrl/openUrl';
import type { ShareScene } from '../../../platform/wechat/types';

const readDetail = ({ data }: Json) => {
  const { title, content, time, author, flag, type, pid, litpic, summary } = asRecord(data);
  return {
    title: asText(title),
    html: asText(content),
    notes: [asText(time), asText(author)],
    offersUpdate: flag === 1,
    /** What the message sells, if anything. */
    product: type === 2 ? ('tour' as const) : type === 3 ? ('goods' as const) : undefined,
    productId: asId(pid),
    picture: asText(litpic),
    summary: asText(summary),
  };
};

export type MessageDetail = ReturnType<typeof readDetail>;
type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'navigator'>;

/** A message to read, to share, and sometimes to buy from. */
export class MessageDetailModel {
  isSharing = false;
  readonly detail: Loader<MessageDetail>;
  private readonly weChat: WeChatShare;

  constructor(
    private readonly needs: Needs,
    private readonly id: string,
  ) {
    makeModel(this);
    this.weChat = new WeChatShare(needs);
    this.detail = new Loader(needs, {
      ask: (api) => api.get(BaseUrl + messageDetails + pathSegment(id)),
      read: readDetail,
      member: 'orVisitor',
    });
  }

  start(): void {
    void this.detail.load();
  }

  askWhere(): void {
    const { value, refusal } = this.detail;
    if (value) this.isSharing = true;
    else this.needs.HUD.show(refusal);
  }

  closeSheet(): void {
    this.isSharing = false;
  }

  share(scene: ShareScene): void {
    const { title = '', summary = '', picture = '', offersUpdate = false } = this.detail.value ?? {};
    const page = offersUpdate ? 'news_downLoad' : 'news_details';
    const webpageUrl = `${settings.webRoot}app/${page}.html?id=${pathSegment(this.id)}`;
    void this.weChat.link({ title, description: summary, thumbImage: picture, webpageUrl }, scene);
  }

  update(): void {
    void openStore(__IOS__ ? settings.storeLinkIos : settings.storeLinkAndroid);
  }

  buy({ product, productId }: MessageDetail): void {
    this.needs.navigator.push(product === 'tour' ? 'lineDetail' : 'NewGoodsDetail', { id: productId });
  }
}
