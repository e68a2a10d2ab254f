/*
 * Answers the calls about launch pictures, app updates, the user's place and distribution. The
 * update reply comes from the release in the operator's state; the others are fixed.
 */
import { DistributionUrl, regeoUrl } from '../../src/core/api/mainPaths';
import { UpdateUrl } from '../../src/core/api/mixedPaths';
import { QuiloStartImg } from '../../src/core/api/shopPaths';
import { at } from '../kernel/addresses';
import { ok } from '../kernel/replies';
import { slice } from '../kernel/state';
import type { Operator } from '../operator';

/** The version on offer; set it to 2 to see the update dialog. */
export const release = slice(() => ({ version: 1, required: false, link: '' }));

/**
 * Gives the same three pictures at the wanted size, such as
 * /pictures/launch/guide-1.svg?size=750x1334.
 */
const startPictures = (size: string) =>
  ['guide-1', 'guide-2', 'welcome'].map((name) => `/pictures/launch/${name}.svg?size=${size}`);

export function startUpEndpoints(op: Operator): void {
  op.on('GET', at.shop + QuiloStartImg, () => ok({ image: startPictures('750x1334'), image2: startPictures('1125x2436') }));

  // The same reply is registered under three bases. The release is read inside the handler, so a
  // change in the state shows at the next call without registering again.
  for (const host of [at.shop, at.mainRoot, at.main]) {
    op.on('GET', host + UpdateUrl, (_call, state) => {
      const { version, required, link } = state.get(release);
      return ok({
        version,
        isUpdate: required ? 1 : 0,
        disVersion: `V.${version}.0.0`,
        text: ['1. 首页焕新，找好物更快', '2. 购物车支持一键结算', '3. 修复已知问题，体验更流畅'],
        ios: link,
        android: link,
      });
    });
  }

  // The place is the same whatever position is sent.
  op.on('GET', at.main + regeoUrl, () => ok({ data: { city: '杭州市', address: '浙江省杭州市西湖区文三路' } }));

  op.onMember('GET', at.main + DistributionUrl, () => ok({}));
}
