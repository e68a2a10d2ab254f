import { WX_APPID } from '../../core/env/editions';
import { settings } from '../../core/env/settings';
import type { MiniProgramShareCard } from './WeChatShare';

type Card = {
  /** Of the mini-program, with its query. */
  page: string;
  title: string;
  /** The query of the web page for those who can't open the mini-program. */
  web?: string;
  thumbUrl?: string;
};

export const miniProgramCard = ({ page, title, web = '', thumbUrl }: Card): MiniProgramShareCard => ({
  webpageUrl: `${settings.webRoot}hotelShare.html${web}`,
  path: `page/Dovuzuvi/pages/${page}`,
  title,
  desc: ' ',
  thumbUrl,
  userName: WX_APPID,
});
