import { miniProgramCard } from '../../components/share/miniProgramCard';
import type { MiniProgramShareCard } from '../../components/share/WeChatShare';
import type { AppStore } from '../../core/session/AppStore';

type Card = {
  goodsId: string;
  /** The page of the mini-program with its query. */
  page: string;
  /** Stands behind the member's name. */
  title: string;
  thumbUrl?: string;
};

/** The card of a goods. */
export const shareCard = ({ reCode, nickName }: AppStore, { goodsId, title, ...card }: Card): MiniProgramShareCard =>
  miniProgramCard({ ...card, title: nickName + title, web: `?type=5&id=${goodsId}&codeNumber=${reCode}` });
