/*
 * Answers a picture upload with a numbered address under /pictures/goods; only the start of the
 * text is checked, and the picture itself is not kept.
 */
import { UploadImage } from '../../src/core/api/leaderPaths';
import { at } from '../kernel/addresses';
import { ok, Refusal } from '../kernel/replies';
import { slice } from '../kernel/state';
import type { Operator } from '../operator';

const uploads = slice(() => ({ count: 0 }));

/** Takes any picture, and gives the address of a drawn one. */
export function uploadEndpoints(op: Operator): void {
  op.on('POST', at.upload + UploadImage, (call, state) => {
    if (!call.text('file').startsWith('data:image/')) throw new Refusal('图片格式不正确');
    // Counted up before use, so the first upload gets upload-1.svg.
    return ok({ url: `/pictures/goods/upload-${++state.get(uploads).count}.svg` });
  });
}
