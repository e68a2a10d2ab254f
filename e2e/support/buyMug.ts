import type { Page } from 'playwright-core';

import { mallOrder } from '../../operator/orders/mallOrder';
import type { OpenApp } from './openApp';
import { press } from './press';

/** From the mall home to the settle page of one mug. */
export async function buyMug(page: Page): Promise<void> {
  await page.getByRole('tab', { name: '首页' }).click();
  await page.getByRole('button', { name: '搜索' }).first().click();
  await page.getByPlaceholder('商品搜索').fill('手绘陶瓷');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: '手绘陶瓷马克杯' }).click();
  await page
    .getByRole('button', { name: /^(购买返|立即购买)/ })
    .last()
    .click();
  await page.getByText('加入购物车').waitFor();
  await press(page, '立即购买');
  await page.getByText('提交订单').waitFor();
}

export const mallOrdersOf = ({ operator }: OpenApp, mobile: string) =>
  operator.state.orders.of(mallOrder, operator.state.members.byMobile(mobile)!.id);
