import { demo } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { goBack } from './support/goBack';
import { logIn } from './support/logIn';
import { walk } from './support/walk';

walk('a member goes from the home into a flash sale, a group buy and a partner shop', async ({ page }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  await enterApp(page);
  await logIn(page, demo.cardHolder);
  await page.getByRole('tab', { name: '首页', exact: true }).click();

  await button('限时特卖').first().click();
  await page.getByText('距离结束时间').waitFor();
  await button(/马上抢/)
    .first()
    .click();
  await page.getByText('距离结束', { exact: true }).waitFor();
  await button(/^会员减/).click();
  await button('关闭规格').click();
  await button('关闭规格').waitFor({ state: 'detached' });
  await goBack(page);
  await goBack(page);

  await button('超值拼团').first().click();
  await button(/人拼团只需/)
    .first()
    .click();
  await button(/^发起拼单/).click();
  await button('发起拼团').waitFor();
  await page.keyboard.press('Escape');
  await button('发起拼团').waitFor({ state: 'detached' });
  await goBack(page);
  await goBack(page);

  await button('大牌精选').click();
  await button('箱包').click();
  await button('全部分类').click();
  await button('双肩包').last().click();
  await button(/通勤双肩包/)
    .first()
    .click();
  await button(/^购买返/).click();
  await button('加入购物车').waitFor();
});
