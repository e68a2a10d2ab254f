import { createTestApp } from '../../../test/testApp';
import { ChangeStewardModel } from './ChangeStewardModel';

test('a steward is shown first, then bound, and handed to the opener', async () => {
  const app = createTestApp();
  const member = app.logIn('13800000003');
  const done = jest.fn();
  const model = new ChangeStewardModel(app.openScreen(), done);
  await model.look();
  expect(app.HUD.text).toBe('请填写邀请人');
  model.setRecode('no such');
  await model.look();
  expect([app.HUD.text, model.found]).toEqual(['邀请码不存在，请核对后重试', undefined]);
  model.setRecode('666888');
  await model.look();
  expect(model.found?.name).toBe('管家安安');
  await model.bind();
  expect(member.parentId).toBe(10_009);
  expect(done).toHaveBeenCalledWith('666888');
});
