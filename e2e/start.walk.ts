import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Route } from 'playwright-core';

import { firstScripts } from '../scripts/bench/start';
import { enterApp } from './support/enterApp';
import { walk, walkWithErrors } from './support/walk';

test('the first script does not grow with the app', () => {
  const size = Math.round(firstScripts('dist/web'));
  assert.ok(size < 160, `${size} kB. What it has of late can come through src/shell/later.ts.`);
});

walk('the app starts without an error', async ({ page }) => {
  await page.locator('#root >> text=/./').first().waitFor();
});

const faults = {
  'a public network kept back': (route: Route) =>
    route.fulfill({ status: 200, contentType: 'text/html', body: '<!DOCTYPE html>' }),
  'came empty': (route: Route) => route.fulfill({ status: 200, contentType: 'text/javascript', body: '' }),
  'could not be fetched': (route: Route) => route.abort(),
};

for (const [name, lose] of Object.entries(faults)) {
  walkWithErrors(`a part of the app that ${name} comes at the next try`, async ({ page }) => {
    const parts = /routes-.*\.js/;
    await page.route(parts, lose);
    await page.reload();
    await enterApp(page);
    const again = page.getByRole('button', { name: '点击刷新' });
    await again.waitFor();
    await page.unroute(parts);
    await again.click();
    await page.getByRole('button', { name: '限时特卖' }).waitFor();
  });
}

walkWithErrors('scripts that get lost once cost nothing but time', async ({ page }) => {
  const lost = new Set<string>();
  const ways = Object.values(faults);
  await page.route(/\.js/, (route) => {
    const [name] = route.request().url().split('?') as [string];
    if (lost.has(name)) return route.continue();
    const lose = ways[lost.size % ways.length]!;
    lost.add(name);
    return lose(route);
  });
  await page.reload();
  await enterApp(page);
  await page.getByRole('button', { name: '限时特卖' }).waitFor();
});
