import assert from 'node:assert/strict';
import { test } from 'node:test';

import { openApp } from './support/openApp';

test('the app starts without an error', async () => {
  const app = await openApp();
  try {
    await app.page.locator('#root >> text=/./').first().waitFor();
    assert.deepEqual(app.errors, []);
  } finally {
    await app.close();
  }
});
