import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { ExpertTourModel } from '../detail/expert/ExpertTourModel';
import { ExpertHomeModel } from './ExpertHomeModel';

test.each([
  ['a visitor', false, ['open/user/getBriefInfo/11', 'open/line/getLineList/11/1']],
  ['a member', true, ['app/user/getBriefInfo', 'app/line/getLineList/1']],
])('%s is answered at the right address, with all lines of the expert', async (_who, isMember, addresses) => {
  const app = createTestApp();
  if (isMember) app.logIn();
  const model = new ExpertHomeModel(app.openScreen('daRenDetail'), '11');
  model.start();
  await until(() => model.tours.state === 'ready' && model.profile.state === 'ready');
  expect(model.profile.value?.name).toBe('阿朵');
  expect(model.tours.rows.length).toBeGreaterThan(3);
  expect(model.tours.hasMore).toBe(false);
  expect(app.operator.callsTo('/leader/').map(({ path }) => path.replace('/leader/', ''))).toEqual(addresses);
});

test("an expert's line books the tapped date in the expert's name, and asks visitors to log in first", async () => {
  const app = createTestApp();
  const context = app.openScreen('LeaderLineDetail');
  const push = jest.fn();
  const model = new ExpertTourModel({ ...context, navigator: { ...context.navigator, push } }, '1040');
  model.start();
  await until(() => model.tour.state === 'ready' && model.offers.state === 'ready');
  model.book();
  expect(push).not.toHaveBeenCalled();

  app.logIn();
  await until(() => app.operator.callsTo('app/line/getBriefLineOffer').length > 0 && !model.offers.busy);
  model.offers.reset();
  model.book();
  expect(push).toHaveBeenLastCalledWith('choiceOutDate', expect.objectContaining({ selectedItem: undefined, lineId: '1040' }));
  await model.offers.load();
  const third = model.offers.value![2]!;
  model.book(third);
  model.book();
  expect(push).toHaveBeenLastCalledWith(
    'choiceOutDate',
    expect.objectContaining({
      selectedItem: third,
      productId: third.productId,
      isLeader: 1,
      lineId: '1040',
      leaderId: 11,
    }),
  );
});
