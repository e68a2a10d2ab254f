import { stopClockAt } from '../../../test/clock';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { beijing } from '../../hotel/shared/search/hotelCity';
import { stayParam } from '../../hotel/shared/stay/stayParams';
import { AreaPickerModel } from './AreaPickerScreen';
import { ThreeStarDetailModel } from './ThreeStarDetailModel';
import { ThreeStarListModel } from './ThreeStarListModel';

const noon = new Date(2026, 11, 25, 12);
stopClockAt(noon);

async function openList({ address = beijing, stay = stayParam('', '') } = {}) {
  const app = createTestApp();
  app.appStore.location = { latitude: 39.9, longitude: 116.4 };
  const model = new ThreeStarListModel(app.openScreen('samsungList'), { address, stay });
  model.start();
  const settled = () => until(() => !model.search.pager.refreshing);
  await settled();
  const asked = () => app.operator.callsTo('samList').at(-1)?.body;
  return { ...app, model, settled, asked };
}

test('the list begins with the city and the days that were chosen before, if they can be had', async () => {
  const shanghai = { id: 2, title: '上海', isGat: 0 } as const;
  const { asked } = await openList({ address: shanghai, stay: { from: '2027-01-01', to: '2027-01-03' } });
  expect(asked()).toMatchObject({ cityCode: 2, arrivalDate: '2027-01-01', departureDate: '2027-01-03' });
});

test('the list begins with Beijing, three days ahead, near the guest', async () => {
  const { asked, HUD } = await openList();
  expect(Object.entries(asked()!)).toEqual(
    Object.entries({
      cityCode: 1,
      page: 1,
      memberId: 0,
      districtId: 0,
      arrivalDate: '2026-12-28',
      departureDate: '2026-12-29',
      keyword: '',
      lng: 116.4,
      lat: 39.9,
      zoneId: '',
      brandId: '',
    }),
  );
  expect(HUD.text).toMatch(/^共\d+家$/);
});

test('each wish takes the place of the one before, and of where the guest is', async () => {
  const { model, asked, settled, openScreen, stack } = await openList();
  const pick = async (group: number | string) => {
    model.choosePlace();
    const { params } = stack.top;
    const picker = new AreaPickerModel(openScreen('samsungArea'), params);
    await picker.groups.load();
    if (typeof group === 'string') {
      picker.type(group);
      picker.submit();
    } else picker.pick(picker.groups.value![group]!.items[0]!);
    await settled();
    return asked();
  };
  model.onDistrictTap(2);
  await settled();
  expect(asked()).toMatchObject({ districtId: 2, lat: '', lng: '' });
  expect(await pick(1)).toMatchObject({ districtId: 0, zoneId: 1, brandId: '', keyword: '' });
  expect(await pick(2)).toMatchObject({ zoneId: '', keyword: '' });
  expect(model.search.pager.rows.length).toBeGreaterThan(0);
  expect(await pick(' 云顶 ')).toMatchObject({ districtId: 0, brandId: '', keyword: '云顶', lat: '' });
  model.onDistrictTap(1);
  model.onDistrictTap(1);
  await settled();
  expect(asked()).toMatchObject({ districtId: 0, keyword: '' });
});

test('its rooms are booked as ordinary ones, for the days that are shown', async () => {
  const app = createTestApp();
  app.logIn('13800000001');
  const model = new ThreeStarDetailModel(app.openScreen('samsungDetail'), 2002, { from: '2026-12-28', to: '2026-12-29' });
  model.start();
  await until(() => model.page.hotel.state === 'ready' && model.page.member.state === 'ready');
  model.page.days.confirmDate({ from: '2027-01-01', to: '2027-01-03' });
  await until(() => !model.page.hotel.busy);
  const room = model.page.hotel.value!.rooms[1]!;
  model.book(room, room.plans[0]!);
  expect(app.operator.callsTo('newSamDetail').at(-1)?.query).toEqual({
    hotelId: '2002',
    arrivalDate: '2027-01-01',
    departureDate: '2027-01-03',
    memberId: '10001',
  });
  expect(app.stack.top).toMatchObject({
    id: 'hotelOrder',
    params: {
      hotelId: 2002,
      roomId: room.roomId,
      ratePlanId: room.plans[0]!.ratePlanId,
      arrivalDate: '2027-01-01',
      departureDate: '2027-01-03',
    },
  });
});
