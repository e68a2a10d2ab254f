/*
 * Loads the member's invitation and offers three ways to pass it on: copying the code, saving the
 * page as a picture, and sharing it. All three start from what the screen has loaded into `card`,
 * so `start` has to run first for them to have anything to give. The share data is built from the
 * loaded card when it is asked for, not when the model is made.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';

import { PageShare } from '../../components/share/PageShare';
import { LunvikShopBaseUrl } from '../../core/api/hosts';
import { memberGrcode } from '../../core/api/shopPaths';
import { __IOS__ } from '../../core/env/device';
import { WX_APPID } from '../../core/env/editions';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asColor, asText, type Json } from '../../core/util/read';
import { saveView } from '../../platform/album/saveView';
import { copyText } from '../../platform/clipboard/clipboard';
import { invitePath } from '../shared/invitation';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'loading'>;

/**
 * Translates the server's field names into those used by the screen: `wxQr` becomes `qrCode`,
 * `bgImage` becomes `ground`, `url` becomes `webPage` and `pages` becomes `page`. The type
 * `QrCard` is derived from this result, so a field added here is known to the card at once.
 */
function readQrCard(reply: Json) {
  const text = (field: string) => asText(reply[field]);
  return {
    name: text('name'),
    desc: text('desc'),
    avatar: text('avatar'),
    reCode: text('reCode'),
    qrCode: text('wxQr'),
    ground: text('bgImage'),
    groundColor: asColor(reply.bgColor),
    picture: text('shareImg'),
    title: text('title'),
    webPage: text('url'),
    page: text('pages'),
  };
}

export type QrCard = ReturnType<typeof readQrCard>;

/** The member's invitation, to be scanned, saved or sent. */
export class QrCodeModel {
  readonly card: Loader<QrCard>;
  readonly share: PageShare;

  constructor(private readonly needs: Needs) {
    makeModel(this);
    this.card = new Loader(needs, {
      ask: (api) => api.post(LunvikShopBaseUrl + memberGrcode),
      read: readQrCard,
      member: true,
    });
    this.share = new PageShare(needs, {
      card: () => {
        // With no card loaded yet, the texts fall back to empty strings and `picture` stays
        // undefined, so building the share data does not throw.
        const { webPage = '', page = '', reCode = '', title = '', picture } = this.card.value ?? {};
        const path = invitePath(page, reCode);
        return { webpageUrl: webPage, path, title, desc: '', thumbUrl: picture, userName: WX_APPID };
      },
    });
  }

  start(): void {
    void this.card.load();
  }

  async onCopyTap(): Promise<void> {
    // Success is reported only when `copyText` answers with a true value; otherwise nothing is
    // shown from here.
    if (await copyText(this.card.value?.reCode ?? '')) this.needs.HUD.done('复制成功');
  }

  /** The invitation as it is seen, without the buttons around it. */
  async takeToImage(view: RefObject<View | null>): Promise<void> {
    // Only iOS saves the view. Elsewhere the member is asked to take a screenshot and `view` is
    // not touched.
    const { HUD } = this.needs;
    if (!__IOS__) HUD.show('请截图保存', 1.5);
    else if (await saveView(view)) HUD.done('图片保存成功');
    else HUD.show('图片保存失败');
  }
}
