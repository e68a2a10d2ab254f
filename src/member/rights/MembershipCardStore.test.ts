import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { MembershipCardStore } from './MembershipCardStore';

test('keeps what it had when an answer is refused or lost', async () => {
  const { http, operator, appStore, logIn } = createTestApp();
  logIn();
  const store = new MembershipCardStore(http);
  const fetched = () => until(() => !store.isFetching);
  operator.switches.set('card/right', { refuse: { code: 500, msg: '' } }, { times: 1 });
  store.getNewRightsData();
  await fetched();
  expect([store.isFirstRequesting, store.eliteRightsData]).toEqual([false, []]);

  store.getNewRightsData();
  await fetched();
  expect(store.amanRightsData[1]).toEqual({ title: '专属培训', desc: [] });
  expect(store.eliteRightsData[1]?.desc).toEqual([{ tip: '立即申请', isLink: true }]);

  const onCardType = jest.fn();
  store.getMemberShipCardData(appStore.token, appStore.id, onCardType);
  await fetched();
  expect(onCardType).toHaveBeenCalledWith(1);
  operator.switches.set('card/rightsv4', { offline: true });
  store.getMemberShipCardData(appStore.token, appStore.id, onCardType);
  await fetched();
  expect([store.cardType, store.levelText, onCardType.mock.calls.length]).toEqual([1, 'Dovi会员', 1]);
});
