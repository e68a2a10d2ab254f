import assert from 'node:assert/strict';

import { demo, smsCode } from '../operator/people/seeds';
import { enterApp } from './support/enterApp';
import { walk } from './support/walk';

walk('a new member logs in by code, names an inviter, edits the nickname and logs out', async ({ page, operator }) => {
  const member = operator.state.members.byMobile(demo.withoutInviter.mobile)!;
  await enterApp(page);
  await page.getByText('我的', { exact: true }).click();
  await page.getByRole('button', { name: '登录', exact: true }).click();

  await page.getByText('手机号登录').click();
  await page.getByPlaceholder('请输入手机号').fill(demo.withoutInviter.mobile);
  await page.getByText('获取验证码').click();
  await page.getByText('s后重新发送').waitFor();
  await page.getByPlaceholder('请输入验证码').fill(smsCode);
  await page.getByRole('button', { name: '登录', exact: true }).click();

  await page.getByPlaceholder('请填写邀请码或邀请人手机号').fill(demo.inviter.reCode);
  await page.getByText('提交').click();
  await page.getByText('确认您的推荐人').waitFor();
  await page.getByText('确定', { exact: true }).click();

  await page.getByText(member.nickName).waitFor();
  assert.equal(member.parentId, operator.state.members.byMobile(demo.inviter.mobile)!.id);

  await page.getByText('查看资料').click();
  await page.getByText('昵称', { exact: true }).click();
  await page.getByPlaceholder('请填写你的昵称').fill('山间清风');
  await page.getByRole('button', { name: '保存' }).click();
  await page.getByText('保存成功').waitFor();
  assert.equal(member.nickName, '山间清风');
  await page.getByLabel('返回').last().click();
  await page.getByText('山间清风').last().waitFor();

  await page.getByText('设置', { exact: true }).click();
  await page.getByText('退出登录').click();
  await page.getByRole('button', { name: '登录', exact: true }).waitFor();
  assert.equal(await page.getByText('山间清风').count(), 0);
});
