import assert from 'node:assert/strict';

import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn, passLogin } from './support/logIn';
import { press } from './support/press';
import { walk } from './support/walk';

walk('a login that runs out costs nothing that was typed; another member finds an empty form', async ({ page, operator }) => {
  const receiver = page.getByLabel('收货人：');
  const saveWithDeadLogin = async () => {
    await page.getByLabel('手机号：').fill('13700000000');
    await page.getByText('请选择所在区域').click();
    for (const region of ['江苏省', '苏州市', '姑苏区']) await page.getByText(region, { exact: true }).last().click();
    await page.getByLabel('详细地址：').fill('平江路 12 号');
    operator.switches.set('mall/address/create', { expire: true }, { times: 1 });
    await press(page, '保存并使用');
  };
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByText('收货地址').click();
  await press(page, '去添加+');

  await receiver.fill('林小雨');
  await saveWithDeadLogin();
  await passLogin(page, demo.cardHolder);
  assert.equal(await receiver.inputValue(), '林小雨');
  await press(page, '保存并使用');
  await page.getByText('平江路 12 号').waitFor();

  await press(page, '去添加+');
  await receiver.fill('林小满');
  await saveWithDeadLogin();
  await passLogin(page, demo.withoutCard);
  await page.waitForFunction(() => !document.body.textContent?.includes('平江路 12 号'));
  assert.equal(await receiver.inputValue(), '');
});
