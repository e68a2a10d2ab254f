/*
 * Runs the way to the screenshot page and the upload itself against the test app, with only the
 * photo picker mocked. The second test is one continuous story, so its steps depend on their
 * order.
 */
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { pickPhoto } from '../../platform/photoPicker/photoPicker';
import { credit } from './CreditScreen';
import { ScreenshotReview } from './ScreenshotReview';

jest.mock('../../platform/photoPicker/photoPicker', () => ({ pickPhoto: jest.fn(async () => ({ base64: 'abc' })) }));

// The first row stays logged out; the other two differ only in the account.
test.each([
  [undefined, 'login'],
  ['13800000002', 'membershipCard'],
  ['13800000001', 'UploadeImagePage'],
])('member %s who wants to hand in a screenshot comes to %s', async (mobile, route) => {
  const app = createTestApp();
  if (mobile) app.logIn(mobile);
  await app.appStore.refreshData();
  credit(app.openScreen('JingDongGoldPage')).upload();
  expect(app.stack.top.id).toBe(route);
});

test('a screenshot is sent once, and kept when it was refused', async () => {
  const app = createTestApp();
  app.logIn();
  const review = new ScreenshotReview(app.openScreen('UploadeImagePage'));
  await review.load();
  review.submit();
  expect(app.HUD.text).toBe('请选择要上传的图片');
  await review.pick('album');
  expect(pickPhoto).toHaveBeenCalledTimes(1);
  // Rejects a single call; the picture from the album must survive this failure.
  jest.mocked(pickPhoto).mockRejectedValueOnce(new Error('相机被占用'));
  await review.pick('camera');
  expect(app.alerts.queue).toMatchObject([{ title: '提示', message: '相机被占用' }]);

  // Refuses once, so the later submit goes through without resetting the switch.
  app.operator.switches.set('jdGoldImage', { refuse: { code: 400, msg: '图片不清晰' } }, { times: 1 });
  review.submit();
  // Falls within the first upload, so the latch must swallow it; the count of uploads below proves
  // it.
  review.submit();
  await settled();
  expect([app.HUD.text, review.state.value, review.image]).toEqual(['图片不清晰', 0, 'data:image/png;base64,abc']);
  expect(app.operator.callsTo('uploadBase64')).toHaveLength(1);

  review.submit();
  await settled();
  expect(review.state.value).toBe(1);
  await review.load();
  expect(review.state.value).toBe(1);
});
