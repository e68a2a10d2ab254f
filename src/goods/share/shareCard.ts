import type { MiniProgramShareCard } from '../../components/share/WeChatShare';
import { WX_APPID } from '../../core/env/editions';
import { settings } from '../../core/env/settings';
import type { AppStore } from '../../core/session/AppStore';

type Card = {
  goodsId: string;
  /** The page of the mini-program with its query. */
  page: string;
  /** Stands behind the member's name. */
  title: string;
  thumbUrl?: string;
};

/** The card of a goods, with a web page for those who can't open the mini-program. */
export function shareCard({ reCode, nickName }: AppStore, { goodsId, page, title, thumbUrl }: Card): MiniProgramShareCard {
  return {
    webpageUrl: `${settings.webRoot}hotelShare.html?type=5&id=${goodsId}&codeNumber=${reCode}`,
    path: `page/Dovuzuvi/pages/${page}`,
    title: nickName + title,
    desc: ' ',
    thumbUrl,
    userName: WX_APPID,
  };
}
