import { settled, until } from '../../../../test/settle';
import { createTestApp } from '../../../../test/testApp';
import { pickPhoto } from '../../../platform/photoPicker/photoPicker';
import { IdentificationModel, photoSlots, type PhotoSlot } from './IdentificationModel';
import { nameText, RealNameModel } from './RealNameModel';

jest.mock('../../../platform/photoPicker/photoPicker');

async function open(app = createTestApp(), mobile = '13800000002') {
  if (!app.appStore.isLogin) app.logIn(mobile);
  const model = new IdentificationModel(app.openScreen('IdentificationPage'));
  await model.start();
  return { app, model };
}

async function photograph(model: IdentificationModel, slots: readonly PhotoSlot[] = photoSlots) {
  for (const slot of slots) {
    jest.mocked(pickPhoto).mockResolvedValueOnce({ base64: slot });
    model.choose(slot);
    await model.pick('album');
  }
}

test('photos outlive the page; the device forgets them with the login', async () => {
  const { app, model } = await open();
  await photograph(model, ['backgroundImage']);
  const again = await open(app);
  expect(again.model.photos).toEqual({
    foregroundImage: '',
    backgroundImage: 'data:image/png;base64,backgroundImage',
    holdImage: '',
  });

  app.session.logout();
  await settled();
  const next = await open(app, '13800000003');
  expect(next.model.photos.backgroundImage).toBe('');
});

test('a photo that comes after its member has gone is dropped', async () => {
  const { app, model } = await open();
  jest.mocked(pickPhoto).mockImplementationOnce(async () => {
    app.session.logout();
    return { uri: '', base64: 'late', mime: 'image/png', width: 1, height: 1 };
  });
  model.choose('holdImage');
  await model.pick('camera');
  expect(model.photos.holdImage).toBe('');
  expect(await app.storage.getAllKeys()).not.toContain('identification');
});

test('missing photos are named in order, and two taps recognise once', async () => {
  const { app, model } = await open();
  await photograph(model, ['foregroundImage', 'holdImage']);
  await model.next();
  expect(app.HUD.text).toBe('请上传身份证背面照');
  await photograph(model, ['backgroundImage']);
  await Promise.all([model.next(), model.next()]);
  expect(app.operator.callsTo('identifyCheck')).toHaveLength(1);
  expect(app.stack.top).toMatchObject({ id: 'IdentificationConfirmPage', params: { idNumber: '11010119900307109X' } });
});

test.each([
  [false, 4, undefined],
  [false, 5, ''],
  [true, 7, '123'],
])('checked %s after %i attempts', async (checked, attempts, number) => {
  const app = createTestApp();
  app.logIn('13800000002').identity = { checked, attempts, trueName: '周远', cardId: '123' };
  const { model } = await open(app);
  expect(model.realName?.idNumber).toBe(number);
});

test('who was verified on the page above is not sent back to the photos', async () => {
  const { app, model } = await open();
  await photograph(model);
  await model.next();
  app.operator.state.members.byMobile('13800000002')!.identity.checked = true;
  app.stack.back();
  await until(() => app.routeIds().length === 1);
});

test('the server judges name and number; a match drops the photos and tells the others', async () => {
  const { app, model: page } = await open();
  await photograph(page);
  const model = new RealNameModel(app.openScreen('IdentificationConfirmPage'), '123');
  const told = jest.fn();
  app.events.on('setLogin', told);

  await model.submit();
  expect(app.HUD.text).toBe('请输入姓名');
  model.setUserName('周远');
  await model.submit();
  expect(model).toMatchObject({ isMismatch: true, isVerified: false, idNumber: '123' });

  model.setIdNumber('11010119900307109X');
  app.operator.switches.set('identifyConfirm', { status: 500 }, { times: 1 });
  await model.submit();
  expect([model.submitting.busy, model.isVerified]).toEqual([false, false]);
  await model.submit();
  expect(model.isVerified).toBe(true);
  expect(told).toHaveBeenCalledTimes(1);
  expect(await app.storage.getAllKeys()).not.toContain('identification');
});

test('the answer to a former member is not shown to the next', async () => {
  const app = createTestApp();
  app.logIn('13800000002');
  const model = new RealNameModel(app.openScreen('IdentificationConfirmPage'), '11010119900307109X');
  model.setUserName('周远');
  const { model: page } = await open(app);
  await photograph(page);
  const releases = ['identifyCheck', 'identifyConfirm'].map((path) => app.operator.switches.hold(path));
  const late = [page.next(), model.submit()];
  app.logIn('13800000003');
  releases.forEach((release) => release());
  await Promise.all(late);
  expect([model.isVerified, app.routeIds()]).toEqual([false, ['mainPage', 'IdentificationConfirmPage', 'IdentificationPage']]);
});

test.each([
  ['王小明', '110101199003077758', '王**(1****************8)'],
  ['周远', '11010119900307109X', '周*(1***************X)'],
  ['Anna', '12', 'A(12)'],
  ['', '12', ''],
])('%s %s reads %s', (name, number, shown) => expect(nameText(name, number)).toBe(shown));
