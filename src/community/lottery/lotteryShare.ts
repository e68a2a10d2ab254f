import { invitePoster } from '../../components/share/invitePoster';
import { PageShare } from '../../components/share/PageShare';
import { BaseUrl } from '../../core/api/hosts';
import { lotteryShare as lotteryShareUrl } from '../../core/api/mainPaths';
import { WX_APPID } from '../../core/env/editions';
import { isOk } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';
import { memberRecord } from '../../core/session/memberRecord';
import { asRecord, asText, asWebAddress, type Json } from '../../core/util/read';

/** An invitation to the draw: a card in the member's name, or a poster. */
export function lotteryShare(needs: ScreenContext): PageShare {
  const { api } = needs;
  const member = memberRecord(needs);
  const campaign = async (): Promise<Json> => {
    const outcome = await api.post(BaseUrl + lotteryShareUrl, {}, { as: 'member' });
    return isOk(outcome) ? asRecord(outcome.reply.data) : {};
  };
  return new PageShare(needs, {
    card: async () => {
      const [{ wxUrl }] = await Promise.all([campaign(), member.load()]);
      const { imgUrl, title, directUrl, pages } = asRecord(wxUrl);
      if (!directUrl) return undefined;
      return {
        webpageUrl: asText(directUrl),
        path: `${asText(pages)}?reCode=${member.value?.reCode ?? ''}`,
        title: asText(title),
        desc: member.value?.nickName ?? '',
        thumbUrl: asText(imgUrl),
        userName: WX_APPID,
      };
    },
    poster: async () => {
      const { posterUrl } = await campaign();
      return asWebAddress(posterUrl) ?? invitePoster(api);
    },
  });
}
