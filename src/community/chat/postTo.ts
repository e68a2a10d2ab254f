import { BaseUrl } from '../../core/api/hosts';
import { SendMessageUrl } from '../../core/api/mainPaths';
import type { ScreenContext } from '../../core/screen/screenContext';
import type { Id } from '../../core/util/read';

/** Sends words to whoever is meant at that moment. */
export const postTo =
  ({ api }: Pick<ScreenContext, 'api'>, ids: () => Id[], isGroup: boolean) =>
  (content: string) =>
    api.post(BaseUrl + SendMessageUrl, { content, acceptMIds: ids(), sendType: isGroup ? 1 : 0 }, { as: 'member' });
