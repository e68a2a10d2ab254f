import { miniProgramCard } from '../../components/share/miniProgramCard';
import { PageShare } from '../../components/share/PageShare';
import { ShareRecordKind } from '../../components/share/shareCodes';
import type { ScreenContext } from '../../core/screen/screenContext';

/** Shares a page of the points mall; `query` is what its page needs besides the member's own codes. */
export function pointsShare(
  needs: ScreenContext,
  { page, query = '', title }: { page: string; query?: string; title: () => string },
) {
  return new PageShare(needs, {
    card: () => {
      const { reCode, id } = needs.appStore;
      return miniProgramCard({
        page: `${page}/${page}?reCode=${reCode}${query}&uid=${id}`,
        title: title(),
        web: `?type=5&codeNumber=${reCode}`,
      });
    },
    record: () => ({ kind: ShareRecordKind.goods }),
  });
}
