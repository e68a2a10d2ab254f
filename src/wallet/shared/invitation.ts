import { invitePoster } from '../../components/share/invitePoster';
import { PageShare, ShareRefusal } from '../../components/share/PageShare';
import { BaseUrl } from '../../core/api/hosts';
import { WX_APPID } from '../../core/env/editions';
import { Loader } from '../../core/screen/Loader';
import type { LoadNeeds } from '../../core/screen/Source';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord } from '../../core/session/memberRecord';
import { asRecord, asText, asWebAddress, type Id, type Json } from '../../core/util/read';

type Needs = LoadNeeds & Pick<ScreenContext, 'events' | 'loading'>;

type Settings = {
  /** Where the server tells what is shared. */
  source: string;
  /** The page of the mini-program; otherwise the server names it. */
  page?: string;
  /** Whose words the card begins with, and how; the member's own name otherwise. */
  greeting?: string;
};

/** The path by which a friend comes with the member's code. */
export const invitePath = (page: string, reCode: Id) => `${page}?reCode=${reCode}`;

function readInvitation({ data }: Json) {
  const { posterUrl, wxUrl } = asRecord(data);
  const { imgUrl, title, directUrl, pages } = asRecord(wxUrl);
  return {
    poster: asWebAddress(posterUrl),
    picture: asText(imgUrl),
    title: asText(title),
    webPage: asText(directUrl),
    page: asText(pages),
  };
}

/** Carries a member's invitation into WeChat: as a card of the mini-program, or as a poster. */
export function invitation(needs: Needs, { source, page, greeting }: Settings) {
  const content = new Loader(needs, { ask: (api) => api.get(BaseUrl + source), read: readInvitation, member: 'quiet' });
  const member = memberRecord(needs);
  const known = async <T>(loader: Loader<T>): Promise<T | undefined> => {
    if (loader.value === undefined) await loader.load();
    return loader.value;
  };

  const share = new PageShare(needs, {
    card: async () => {
      const [shared, sharer] = await Promise.all([known(content), known(member)]);
      if (!shared || !sharer) throw new ShareRefusal(content.refusal || member.refusal);
      const from = greeting ?? `${sharer.nickName}邀你`;
      return {
        webpageUrl: shared.webPage,
        path: invitePath(page ?? shared.page, sharer.reCode),
        title: from + shared.title,
        desc: from,
        thumbUrl: shared.picture,
        userName: WX_APPID,
      };
    },
    poster: async () => (await known(content))?.poster ?? (await invitePoster(needs.api)),
  });

  return { share, load: () => void Promise.all([content.load(), member.load()]) };
}
