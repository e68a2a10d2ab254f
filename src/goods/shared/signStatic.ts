import { BaseUrl } from '../../core/api/hosts';
import { SignStaticUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import type { ScreenContext } from '../../core/screen/screenContext';

/** The member's coin figures, asked for with every visit and login of a goods page. No part of the page shows them. */
export function fetchSignStatic({ api, appStore }: Pick<ScreenContext, 'api' | 'appStore'>): void {
  void api.post(`${BaseUrl}${SignStaticUrl}/${pathSegment(appStore.id || 0)}`);
}
