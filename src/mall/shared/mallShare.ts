import { miniProgramCard } from '../../components/share/miniProgramCard';
import { PageShare } from '../../components/share/PageShare';
import { ShareRecordKind, type ShareType } from '../../components/share/shareCodes';
import { ShareService } from '../../components/share/ShareService';
import type { MiniProgramShareCard } from '../../components/share/WeChatShare';
import { BaseUrl, ShopBaseUrl } from '../../core/api/hosts';
import { mallShareURL } from '../../core/api/mainPaths';
import { GetIndexShareURL } from '../../core/api/shopPaths';
import { isOk, type Outcome } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { asRecord, asText, type Json } from '../../core/util/read';

type Shared = {
  /** The mini-program's page with its query; `reCode` is the member's own, `code` what the mall answered. */
  path: (codes: { reCode: string; code: string; uid: string }) => string;
  title: string;
  picture: string;
  code?: string;
  /** The query of the web page for those without the mini-program. */
  web?: string;
  desc?: string;
};

type Source = Pick<Shared, 'path' | 'web' | 'desc'> & {
  ask?: (context: ScreenContext) => Promise<Outcome>;
  read: (reply: Json) => Pick<Shared, 'title' | 'picture' | 'code'>;
  poster?: ShareType | ((context: ScreenContext) => Promise<string | undefined>);
};

/** What a page of the mall shares: a card whose words and picture the mall has to say first. */
export function mallShare(context: ScreenContext, { ask, read, poster, ...page }: Source): PageShare {
  return new PageShare(context, {
    card: async () => {
      const outcome = await ask?.(context);
      if (outcome && !isOk(outcome)) return undefined;
      return cardOf(context, { ...page, ...read(outcome?.reply ?? {}) });
    },
    poster: poster && (() => (typeof poster === 'function' ? poster(context) : new ShareService(context).getListPoster(poster))),
    record: () => ({ kind: ShareRecordKind.goods }),
  });
}

function cardOf({ appStore }: ScreenContext, shared: Shared): MiniProgramShareCard | undefined {
  const { path, title, picture, code = '', web = '', desc = ' ' } = shared;
  if (!title && !picture) return undefined;
  const codes = { reCode: String(appStore.reCode), code, uid: String(appStore.id) };
  const card = miniProgramCard({ page: '', title, thumbUrl: picture, web: web && `?${web}${codes.reCode}` });
  return { ...card, path: path(codes), desc };
}

/** The mall keeps the cards of its channels together, each under a name. */
export const channelCard = (name: string): Pick<Source, 'ask' | 'read'> => ({
  ask: ({ api, appStore }) => api.post(ShopBaseUrl + GetIndexShareURL, { uid: appStore.id }),
  read: ({ data }) => {
    const { codeNumber, shareData } = asRecord(data);
    const { title, showImg } = asRecord(asRecord(shareData)[name]);
    return { title: asText(title), picture: asText(showImg), code: asText(codeNumber) };
  },
});

/** The promotion pages are numbered. */
export const promotionCard = (type: number): Pick<Source, 'ask' | 'read'> => ({
  ask: ({ api, appStore }) => api.post(BaseUrl + mallShareURL, { uid: appStore.id || 0, type }),
  read: ({ reCode, remind, showImg }) => ({ title: asText(remind), picture: asText(showImg), code: asText(reCode) }),
});
