import assert from 'node:assert/strict';

import { enterApp } from './support/enterApp';
import { walkWithErrors } from './support/walk';

const elsewhere = 'https://elsewhere.example/';

walkWithErrors("a goods' own description cannot lead away from the app by itself", async ({ page }) => {
  const contents = {
    refresh: `<p>甲</p><meta http-equiv="refresh" content="0;url=${elsewhere}">`,
    script: `<p>乙</p><script>location.href = '${elsewhere}'</script>`,
    link: `<p>丙</p><a target="_self" href="${elsewhere}">丁</a>`,
  };
  let content = '';
  await page
    .context()
    .route(`${elsewhere}**`, (route) => route.fulfill({ contentType: 'text/html; charset=utf-8', body: '别处' }));
  await page.route('**/shop/**', async (route) => {
    const response = await route.fetch();
    const text = await response.text();
    await route.fulfill({
      response,
      body: text.replace(/("goodContent":)"(?:[^"\\]|\\.)*"/, (_, name) => name + JSON.stringify(content)),
    });
  });
  await enterApp(page);
  await page.getByRole('tab', { name: '分类' }).click();
  const description = page.frameLocator('iframe[title="详情"]');
  for (const [means, html] of Object.entries(contents)) {
    content = html;
    await page.getByRole('button', { name: '官网价' }).first().click();
    await description.getByText(html[3]!).waitFor();
    if (means === 'link') {
      await page.locator('[data-moving="true"]').first().waitFor({ state: 'detached' });
      const [tab] = await Promise.all([page.waitForEvent('popup'), description.getByText('丁').click()]);
      await tab.getByText('别处').waitFor();
    }
    // What leads away does so within this time.
    await page.waitForTimeout(500);
    assert.equal(await description.getByText(html[3]!).count(), 1, means);
    await page.goBack();
    await page.getByRole('tab', { name: '分类' }).waitFor();
  }
});
