import assert from 'node:assert/strict';
import { test } from 'node:test';

import { firstScripts } from '../scripts/bench/start';
import { enterApp } from './support/enterApp';
import { walk, walkWithErrors } from './support/walk';

test('the first script does not grow with the app', () => {
  const size = Math.round(firstScripts('dist/web'));
  assert.ok(size < 160, `${size} kB. What it has of late can come through src/core/shell/later.ts.`);
});

walk('the app starts without an error', async ({ page }) => {
  await page.locator('#root >> text=/./').first().waitFor();
});

walkWithErrors('a part of the app that could not be fetched comes at the next try', async ({ page }) => {
  const parts = /routes-.*\.js$/;
  await page.route(parts, (route) => route.abort());
  await page.reload();
  await enterApp(page);
  const again = page.getByRole('button', { name: '点击刷新' });
  await again.waitFor();
  await page.unroute(parts);
  await again.click();
  await page.getByRole('button', { name: '限时特卖' }).waitFor();
});
