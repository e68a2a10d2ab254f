import { getIsIdentifyInfo2, IdentifyCheckUrl } from '../../src/core/api/mainPaths';
import { IdentifyConfirmUrl } from '../../src/core/api/shopPaths';
import { checkIDCard } from '../../src/core/util/validation';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import type { Operator } from '../operator';

/** What this server reads from every photo of an identity card. */
const cardInPhotos = { identifyNo: '11010119900307109X', trueName: '周远' };

export function identityEndpoints(op: Operator): void {
  op.onMember('GET', at.main + getIsIdentifyInfo2, ({ member: { identity } }) =>
    ok({
      data: {
        identifyNum: identity.attempts,
        isIdentifyCheck: identity.checked ? 1 : 0,
        trueName2: identity.trueName,
        cardId2: identity.cardId,
      },
    }),
  );

  op.onMember('POST', at.main + IdentifyCheckUrl, (call) => {
    const photos = ['frontImg', 'backImg', 'thirdImg'].map((side) => call.text(side));
    if (!photos.every((photo) => photo.startsWith('data:image/png;base64,'))) throw new Refusal('照片无法识别，请重新拍摄');
    call.member.identity.attempts += 1;
    return ok({ data: cardInPhotos });
  });

  op.onMember('POST', at.shop + IdentifyConfirmUrl, (call) => {
    if (call.member.identity.checked) throw new Refusal('您已实名认证，信息不可修改');
    const trueName = call.text('trueName');
    const cardId = call.text('identifyNo');
    if (!checkIDCard(cardId)) throw new Refusal('姓名与身份证号不匹配，请核对后重试', 100);
    Object.assign(call.member.identity, { checked: true, trueName, cardId });
    return ok();
  });
}
