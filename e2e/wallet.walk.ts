import assert from 'node:assert/strict';

import { demo, smsCode } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { logIn } from './support/logIn';
import { walk } from './support/walk';

walk(
  'a member sees the commission, adds a card, draws the money there, and finds it in the records',
  async ({ page, operator }) => {
    const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
    const back = () => button('返回').click();
    const fill = (placeholder: string, text: string) => page.getByPlaceholder(placeholder).fill(text);
    await enterApp(page);
    await logIn(page, demo.cardHolder);
    await button(/佣金\(元\)/).click();
    await page.getByText('待入账佣金').waitFor();
    await page.getByText('1268.50').last().waitFor();
    await button('去提现').click();

    await button('添加银行卡').click();
    await page.getByText('暂无银行卡').waitFor();
    await button('添加银行卡').click();
    await page.getByText('请选择').click();
    await button('完成').click();
    await fill('请输入开户支行', '杭州湖滨支行');
    await fill('请输入银行卡卡号', '6222021001116240218');
    await fill('请输入持卡人姓名', '林小满');
    await button('确认添加').click();
    await page.getByText('6222 **** **** 0218').click();

    await page.getByText('6222 **** **** 0218').first().waitFor();
    await page.getByText('需扣除税费76.11元，实际提现金额1192.39元').waitFor();
    await button('发送验证码').click();
    await fill('请输入验证码', smsCode);
    await button('确认提交').click();
    await page.getByText('预计在3到5个工作日到账').waitFor();
    await button('完成').click();

    await page.getByRole('tab', { name: '提现明细' }).click();
    await page.getByText('处理中').waitFor();
    await page.getByText('0.00', { exact: true }).last().waitFor();
    await back();
    await button(/^0\.00 ?佣金\(元\)/).waitFor();
    assert.equal(operator.callsTo('user/withdraw').filter(({ method }) => method === 'POST').length, 1);
  },
);
