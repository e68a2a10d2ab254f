import { ordersOf } from '../../../operator/orders/seeds';
import { mayComment } from '../../../operator/orders/comments';
import { createTestApp } from '../../../test/testApp';
import { pickPhoto } from '../../platform/photoPicker/photoPicker';
import { CommentEditor } from './CommentEditor';

jest.mock('../../platform/photoPicker/photoPicker', () => ({ pickPhoto: jest.fn() }));

async function setUp(photos = 2) {
  const app = createTestApp();
  const { id } = app.logIn();
  const order = ordersOf(app.operator.state, id).find((one) => mayComment(one, app.operator.state))!;
  const { goodsId, skuId, picture: image } = order.detail.lines[0]!;
  const params = { image, recodeId: order.number, productId: goodsId, skuId, type: 1 };
  const model = new CommentEditor(app.openScreen('CommentEditor'), params);
  for (let index = 0; index < photos; index++) {
    jest.mocked(pickPhoto).mockResolvedValueOnce({ base64: `photo${index}` } as never);
    await model.pick('album');
  }
  const sent = () => app.operator.callsTo('addComment').map(({ body }) => body);
  return { ...app, model, order, sent };
}

test('a comment goes out once, with its photos in order, and takes the place of its form', async () => {
  const { model, order, operator, sent, stack, HUD } = await setUp();
  await model.publish();
  expect([HUD.text, sent()]).toEqual(['请输入评价内容', []]);
  model.type('杯子很好看');
  model.rate('speed', 3);
  model.toggleName();
  await Promise.all([model.publish(), model.publish()]);
  const scores = { goods_score: 5, lo_package_score: 5, lo_distribution_score: 3, lo_courier_score: 5 };
  expect(sent()).toEqual([expect.objectContaining({ record_id: order.number, ...scores, is_anonymous: 1 })]);
  expect(sent()[0]!.imgs).toMatch(/upload-1\.svg,.*upload-2\.svg$/);
  expect([stack.top.id, stack.routes.length, order.detail.commented]).toEqual(['CommentSuccessPage', 2, true]);
  expect(operator.callsTo('uploadBase64')).toHaveLength(2);
});

test('without one of its photos nothing is posted, and all is kept', async () => {
  const { model, operator, sent, HUD } = await setUp();
  model.type('很好');
  operator.switches.set('uploadBase64', { offline: true }, { times: 1 });
  await model.publish();
  expect([HUD.text, sent(), model.photos.length, model.sending.busy]).toEqual(['上传图片失败', [], 2, false]);
});

test('a comment whose answer was lost is not sent again', async () => {
  const { model, operator, sent, stack } = await setUp();
  model.type('很好');
  operator.switches.set('addComment', { lost: true }, { times: 1 });
  await model.publish();
  operator.switches.set('getNoCommentOrder', { offline: true }, { times: 1 });
  await model.publish();
  expect([stack.top.id, sent().length]).toEqual(['CommentEditor', 1]);
  await model.publish();
  expect([stack.top.id, sent().length]).toEqual(['CommentSuccessPage', 1]);
});

test('what keeps camera or album from working is told', async () => {
  const { model, alerts } = await setUp(0);
  jest.mocked(pickPhoto).mockRejectedValueOnce(new Error('Camera is busy'));
  await model.pick('camera');
  expect(alerts.queue).toMatchObject([{ title: '提示', message: 'Camera is busy' }]);
});

test('six photos at most, and each can be taken away', async () => {
  const { model } = await setUp(7);
  model.remove(1);
  expect(model.photos.map((photo) => photo.slice(-1))).toEqual(['0', '2', '3', '4', '5']);
});
