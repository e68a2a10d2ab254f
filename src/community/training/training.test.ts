/*
 * Checks liking, saving, switching tabs and following shortcuts by driving the models in a test
 * app, without drawing a screen. Most cases begin with openCircle, which logs in if asked before
 * it starts the model, then waits until things have settled.
 */
import { settled } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import * as album from '../../platform/album/album';
import { MaterialModel } from './MaterialModel';
import { TrainingHomeModel } from './TrainingHomeModel';

/**
 * first looks the row up anew at each call, so a check after an action sees the list as it then
 * stands.
 */
async function openCircle(isMember: boolean) {
  const app = createTestApp();
  if (isMember) app.logIn();
  const model = new MaterialModel(app.openScreen('materialCircle'), 10_004);
  model.start();
  await settled();
  return { app, model, first: () => model.pager.rows[0]! };
}

test('a like is taken back by the next one', async () => {
  const { model, first } = await openCircle(true);
  const { likes } = first();
  await model.like(first());
  expect(first()).toMatchObject({ isLiked: true, likes: likes + 1 });
  await model.like(first());
  expect(first()).toMatchObject({ isLiked: false, likes });
});

// The empty list of clickLike calls shows that a visitor's tap leads to the login screen without
// sending a like.
test('visitors log in to like, and see their own likes from then on', async () => {
  const { app, model, first } = await openCircle(false);
  await model.like(first());
  expect([app.stack.top.id, app.operator.callsTo('clickLike')]).toEqual(['login', []]);
  app.logIn();
  await settled();
  expect(app.operator.callsTo('getMaterialIndexAf/')).toHaveLength(1);
});

// A failed save must leave the count alone: more is 0 then, and 1 after a success.
test.each([
  [true, 1, '图片保存成功'],
  [false, 0, '图片保存失败'],
])('a picture saved: %s, counts %i', async (saved, more, words) => {
  jest.spyOn(album, 'saveImage').mockResolvedValue(saved);
  const { app, model, first } = await openCircle(false);
  const { downloads } = first();
  await model.save(first());
  expect([app.HUD.text, first().downloads]).toEqual([words, downloads + more]);
});

// Replies are held back while two tabs are chosen in a row, so rows of the first choice may still
// arrive after the second. The names must be those of the last choice.
test('the rows are those of the tab on show', async () => {
  const { app, model } = await openCircle(true);
  const release = app.operator.switches.hold('getMaterialIndexAf');
  model.choose(model.tabs[1]!.kind);
  model.choose(model.tabs[3]!.kind);
  release();
  await settled();
  expect(new Set(model.pager.rows.map(({ name }) => name))).toEqual(new Set(['陈屿安', '沈知夏', '何川']));
});

// Type 7 stays on the screen it started from, and the empty HUD text means that no message is
// shown.
test.each([
  [0, 'trainingDetail'],
  [1, 'bigShot'],
  [2, 'login'],
  [7, 'trainingCourse'],
])('a shortcut of type %i leads a visitor to %s', (type, target) => {
  const app = createTestApp();
  new TrainingHomeModel(app.openScreen('trainingCourse')).open({ type, aid: 1, picture: '' });
  expect([app.stack.top.id, app.HUD.text]).toEqual([target, '']);
});
