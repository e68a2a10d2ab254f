/*
 * Tests the address form and the address book through their models, without drawing a screen. Each
 * test builds its own app with a logged-in member and a simulated operator, whose switches can
 * lose, refuse or hold back an answer. Results are read from three sides: the operator's stored
 * state and recorded calls, the HUD text, and the stack of open routes. The expectations rest on
 * the member starting with two addresses, 501 and 502, in that order.
 */
import { addressBook, homeAddress } from '../../../operator/orders/addresses';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { fromWire } from '../shared/deliveryAddress';
import { AddressBook, type AddressBookParams } from './AddressBook';
import { AddressForm, type AddressFormParams } from './AddressForm';

/**
 * The town is left empty on purpose of the data: the first form test expects such a choice to be
 * handed on with townId 0.
 */
const region = {
  province: { id: 330000, name: '浙江省' },
  city: { id: 330100, name: '杭州市' },
  area: { id: 330106, name: '西湖区' },
  town: {},
};

/**
 * Logs in before the form is built. The result's saved is a function, so each call reads the
 * operator's addresses as they are at that moment and not as they were when the form opened.
 */
function openForm(params: AddressFormParams = { type: 1 }) {
  const app = createTestApp();
  const member = app.logIn();
  const form = new AddressForm(app.openScreen('addAddress'), params);
  return { app, form, saved: () => addressBook(app.operator.state, member.id) };
}

/**
 * Gives every field that the form checks a valid value, so a test can spoil just the ones it is
 * about.
 */
function fill(form: AddressForm) {
  form.type('receiverName', '陈晓');
  form.type('mobile', '13700000000');
  form.type('address', '学院路 38 号');
  form.choose(region);
}

/**
 * Waits for the first load, which is why the book's value can be read without a null check. Note
 * that first is the row as loaded here, while ids reads the current rows at each call.
 */
async function openBook(params: AddressBookParams = {}) {
  const app = createTestApp();
  app.logIn();
  const model = new AddressBook(app.openScreen('addressAdmin'), params);
  await model.book.load();
  return { app, model, first: model.book.value![0]!, ids: () => model.book.value!.map(({ addressId }) => addressId) };
}

describe('the form', () => {
  // The first save is started but not awaited, so that the second one falls between the success
  // message and the end of the first. One create call, one refresh and one closed screen show that
  // the second save had no effect of its own.
  test('saves once, however often it is told to before it has closed', async () => {
    const refresh = jest.fn();
    const { app, form, saved } = openForm({ type: 1, refresh });
    fill(form);
    const saving = form.save();
    await until(() => app.HUD.text === '操作成功！');
    await form.save();
    await saving;
    expect(app.operator.callsTo('address/create')).toHaveLength(1);
    // The id is taken from the last stored address, which shows that the caller receives the id
    // given by the operator and not just the typed draft.
    expect(refresh.mock.calls).toEqual([[expect.objectContaining({ addressId: saved().at(-1)!.addressId, townId: 0 })]]);
    expect(app.routeIds()).toEqual(['mainPage']);
  });

  // The operator stores the address but its answer is lost once, so the form stays open. The
  // number is then changed and saved again. Skipping the two addresses the member began with
  // leaves exactly one, carrying the second number: the retry updated the stored address.
  test('a new address whose answer was lost is found again, not made twice', async () => {
    const { app, form, saved } = openForm();
    fill(form);
    app.operator.switches.set('address/create', { lost: true }, { times: 1 });
    await form.save();
    expect(app.routeIds()).toEqual(['mainPage', 'addAddress']);
    form.type('mobile', '13700000001');
    await form.save();
    expect(saved().slice(2)).toEqual([expect.objectContaining({ receiverName: '陈晓', mobile: '13700000001' })]);
  });

  // The rows with several faults fix the order in which they are reported: name, number, street,
  // region. The second row's number has eleven digits and is still refused, so length alone is not
  // enough. The last row shows that a single space passes as a name.
  test.each([
    ['no name and a bad number', { receiverName: '', mobile: '12' }, '姓名不能为空'],
    ['a bad number and no region', { mobile: '12000000000', proviceId: '' }, '请输入正确的11位手机号'],
    ['no street', { address: '', proviceId: '' }, '请输入详细地址'],
    ['no region', { proviceId: '' }, '请选择您的所在区域'],
    ['a blank name', { receiverName: ' ' }, undefined],
  ])('%s', async (_, wrong, problem) => {
    const { form } = openForm();
    fill(form);
    // Writes the draft directly, over the valid values from fill, so that fields such as proviceId
    // can be emptied without going through type or choose.
    form.draft = { ...form.draft, ...wrong };
    expect(form.problem).toBe(problem);
  });

  // Starts from the stored record, changes one field and compares the whole record afterwards. A
  // field lost on the way through fromWire and back would make this fail.
  test('a change leaves the rest of an address as it was', async () => {
    const { form, saved } = openForm({ type: 2, item: fromWire(homeAddress) });
    form.type('receiverName', '陈晓');
    await form.save();
    expect(saved()[0]).toEqual({ ...homeAddress, receiverName: '陈晓' });
  });
});

describe('the book', () => {
  // Selecting twice must hand over once and close one screen, not two. The loop then covers the
  // two cases in which a tap does nothing: no refresh callback at all, and a callback together
  // with isPersonal.
  test('hands the tapped address over and closes, only when somebody waits for it', async () => {
    const refresh = jest.fn();
    const picking = await openBook({ refresh });
    picking.model.select(picking.first);
    picking.model.select(picking.first);
    expect(refresh.mock.calls).toEqual([[picking.first]]);
    expect(picking.app.routeIds()).toEqual(['mainPage']);

    for (const params of [{}, { refresh, isPersonal: true }]) {
      const { app, model, first } = await openBook(params);
      model.select(first);
      expect(app.routeIds()).toEqual(['mainPage', 'addressAdmin']);
    }
    // The same mock served the first part and the second round of the loop, so a total of one
    // proves that the isPersonal book never called it.
    expect(refresh).toHaveBeenCalledTimes(1);
  });

  // The address in use is given with the text id '501', while the rows carry numbers, so the match
  // must hold across both forms.
  test('hands over the address in use once it was edited, and no other', async () => {
    const refresh = jest.fn();
    const { app, model, first } = await openBook({ refresh, address: fromWire({ addressId: '501' }) });
    model.edit(first);
    // Editing pushes the form, so the top of the stack holds its params. Calling their refresh
    // plays the part of a form that has saved, without filling one in.
    const { refresh: saved } = app.stack.top.params as Required<AddressFormParams>;
    saved({ ...first, mobile: '13700000000' });
    // Same address but with id 502, which is not the one in use, so it must not reach the caller.
    // Only the call before it is expected in the mock.
    saved({ ...first, addressId: 502 });
    expect(refresh.mock.calls).toEqual([[{ ...first, mobile: '13700000000' }]]);
  });

  // The first row is the address in use, so its removal ends in a message. The second is removed
  // twice at the same time, and the operator may see only one delete call.
  test('deletes a row once, and never the address in use', async () => {
    const { app, model, first, ids } = await openBook({ address: fromWire({ addressId: '501' }) });
    await model.remove(first);
    expect(app.HUD.text).toBe('地址使用中，无法删除!');
    const second = model.book.value![1]!;
    await Promise.all([model.remove(second), model.remove(second)]);
    expect(app.operator.callsTo('address/delete')).toHaveLength(1);
    expect(ids()).toEqual([501]);
  });

  // The list request is held back, the row is deleted, and only then is the old answer let
  // through. That answer may still contain 501, so the book must not simply take it over.
  test('a list that was asked for before a deletion does not bring the row back', async () => {
    const { app, model, first, ids } = await openBook();
    const release = app.operator.switches.hold('address/list');
    const old = model.book.load();
    await model.remove(first);
    release();
    await old;
    // Waiting for the old load alone is not enough, as the book may still be busy with another
    // one; the rows are compared once it is idle.
    await until(() => !model.book.busy);
    expect(ids()).toEqual([502]);
  });

  // A refusal after a good load shows the operator's own message and leaves both rows in place. A
  // fresh book that has nothing loaded yet ends in the state 'failed' when it is offline.
  test('a refused reload says why and keeps the rows; a lost first load can be repeated', async () => {
    const { app, model, ids } = await openBook();
    app.operator.switches.set('address/list', { refuse: { code: 400, msg: '系统繁忙' } }, { times: 1 });
    await model.book.load();
    expect([app.HUD.text, ids()]).toEqual(['系统繁忙', [501, 502]]);

    app.operator.switches.set('address/list', { offline: true }, { times: 1 });
    const again = new AddressBook(app.openScreen(), {});
    await again.book.load();
    expect(again.book.state).toBe('failed');
  });

  // Both taps come before the claim has finished, and the single recorded body shows that only one
  // was sent. Comparing whole bodies also fixes the wire names and the address text, which runs
  // from the city to the door in one string.
  test('sends a prize to the tapped address, once, and closes', async () => {
    const refreshLottery = jest.fn();
    const { app, model, first } = await openBook({ type: 1, lotteryId: 7, refreshLottery });
    model.select(first);
    model.select(first);
    await until(() => !model.claiming.busy);
    expect(app.operator.callsTo('lottery/receive').map(({ body }) => body)).toEqual([
      {
        lottery_id: 7,
        receive_name: '林小满',
        receive_mobile: '13800000001',
        receive_address: '杭州市西湖区文三路 90 号东部软件园 5 幢 302',
      },
    ]);
    expect([app.HUD.text, app.routeIds()]).toEqual(['领取成功', ['mainPage']]);
    expect(refreshLottery).toHaveBeenCalledTimes(1);
  });

  // With the answer lost, nobody knows whether the prize was claimed. The book therefore stays
  // open but still calls refreshLottery once, so that the caller can look at the prize list again.
  test('a prize whose claim got no answer is looked up in its list', async () => {
    const refreshLottery = jest.fn();
    const { app, model, first } = await openBook({ type: 1, lotteryId: 7, refreshLottery });
    app.operator.switches.set('lottery/receive', { lost: true });
    model.select(first);
    await until(() => !model.claiming.busy);
    expect([app.stack.top.id, refreshLottery.mock.calls.length]).toEqual(['addressAdmin', 1]);
  });
});
