import { PageShare } from '../../../components/share/PageShare';
import { ShareRecordKind } from '../../../components/share/shareCodes';
import { WX_APPID } from '../../../core/env/editions';
import { settings } from '../../../core/env/settings';
import type { Loader } from '../../../core/screen/Loader';
import type { ScreenContext } from '../../../core/screen/screenContext';
import { memberRecord } from '../../../core/session/memberRecord';
import type { Id } from '../../../core/util/read';

type Options = {
  /** By which the page was opened. */
  id: Id;
  /** With the number by which share links name it. */
  tour: Pick<Loader<{ lineId: Id; name: string }>, 'value'>;
  /** Of the card in a chat. */
  picture: () => Promise<string | undefined>;
  poster: () => Promise<string | undefined>;
  /** Adds the link for the circle of friends. */
  link?: () => { title: string; picture: string };
};

/** How every tour's page is shared: in the name of the member, whose code goes along. */
export function shareTour(needs: ScreenContext, { id, tour, picture, poster, link }: Options): PageShare {
  const member = memberRecord(needs);
  void member.load();
  const invitation = () => {
    const { nickName = '', reCode = '' } = member.value ?? {};
    const webpageUrl = `${settings.webRoot}lineShare.html?type=2&id=${tour.value?.lineId ?? id}&codeNumber=${reCode}`;
    return { webpageUrl, reCode, nickName, desc: `${nickName}邀你一起去旅行` };
  };
  return new PageShare(needs, {
    card: async () => {
      // Without the member's code nobody learns who invited.
      const [thumbUrl] = await Promise.all([picture(), member.value ?? member.load()]);
      const { webpageUrl, reCode, desc } = invitation();
      return {
        webpageUrl,
        path: `page/line/pages/detail/detail?reCode=${reCode}&LineId=${id}`,
        title: `[${desc}]${tour.value?.name ?? ''}`,
        desc,
        thumbUrl,
        userName: WX_APPID,
      };
    },
    poster,
    ...(link
      ? {
          link: () => {
            const { webpageUrl, desc } = invitation();
            const card = link();
            return { webpageUrl, title: card.title, description: desc, thumbImage: card.picture };
          },
        }
      : {}),
    record: () => ({ kind: ShareRecordKind.line, itemId: id, failures: true }),
    showsReward: true,
  });
}
