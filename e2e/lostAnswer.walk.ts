import assert from 'node:assert/strict';

import { demo } from '../operator/people/seeds';
import { atGateway } from './support/atGateway';
import { buyMug, mallOrdersOf } from './support/buyMug';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { press } from './support/press';
import { walkWithErrors } from './support/walk';

walkWithErrors('an order whose answer was lost is found again after a reload, and not made twice', async (app) => {
  const { page, operator } = app;
  const submit = async () => {
    await buyMug(page);
    await press(page, '提交订单');
    await press(page, '去付款');
  };
  await enterApp(page);
  await logIn(page, demo.withoutCard);
  operator.switches.set('createOrderByProduct', { lost: true }, { times: 1 });
  await submit();
  await page.getByLabel('知道了').waitFor();
  await page.reload();
  await submit();
  await page.getByText('订单可能已提交').waitFor();
  await page.goBack();
  await page.getByText('订单可能已提交').waitFor({ state: 'detached' });
  await press(page, '提交订单');
  await press(page, '去付款');
  await press(page, '支付该订单');
  await page.getByText('订单确认').last().waitFor();
  await atGateway(page, '确认支付', () => press(page, '支付'));
  await page.getByText('返回首页').waitFor();
  assert.deepEqual(
    mallOrdersOf(app, demo.withoutCard.mobile).map(({ paid }) => paid),
    [true],
  );
});
