import { createTestApp } from '../../../test/testApp';
import { BundleUpdate } from './BundleUpdate';

test('the progress of new code is shown from the first report to the last', () => {
  const update = new BundleUpdate(createTestApp().openScreen());
  update.report({ status: 'checking' });
  expect(update.progress).toBeUndefined();
  update.report({ status: 'downloading', receivedBytes: 0, totalBytes: 0 });
  expect(update.progress?.percent).toBe(0);
  update.report({ status: 'downloading', receivedBytes: 456, totalBytes: 1000 });
  expect(update.progress?.percent).toBe(46);
  update.report({ status: 'failed' });
  expect(update.progress).toBeUndefined();
});
