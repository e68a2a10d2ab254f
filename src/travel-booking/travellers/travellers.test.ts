import type { Fault } from '../../../operator/kernel/switches';
import { travellers } from '../../../operator/travel-booking/travellers';
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { TravellerEditorModel } from './TravellerEditorModel';
import { TravellerPickerModel } from './TravellerPickerModel';

async function openBook(adultCount = 1, childrenCount = 1) {
  const app = createTestApp();
  const { id } = app.logIn();
  const setOutMan = jest.fn();
  const model = new TravellerPickerModel(app.openScreen('choiceOutMen'), { adultCount, childrenCount, setOutMan });
  model.start();
  await until(() => model.travellers.state === 'ready');
  const named = (name: string) => model.travellers.rows.find((row) => row.name === name)!;
  return { ...app, model, setOutMan, named, book: () => app.operator.state.get(travellers).get(id)! };
}

test('exactly the booked party is handed over, in the order chosen', async () => {
  const { model, setOutMan, named, HUD, stack } = await openBook(2, 1);
  const [self, friend, child] = [named('林小满'), named('欧阳嘉树'), named('欧阳一禾')];
  [child, self, friend].forEach(model.toggle);
  model.toggle(self);
  model.finish();
  expect([HUD.text, stack.top.id]).toEqual(['请选择2位成人1位儿童', 'choiceOutMen']);
  model.toggle(self);
  model.finish();
  expect(setOutMan).toHaveBeenCalledWith([friend, self], [child]);
  expect(stack.top.id).toBe('mainPage');
});

test('the book comes in pages, and who is deleted is chosen no more', async () => {
  const { model, named, HUD, operator } = await openBook(1, 0);
  await model.travellers.loadMore();
  expect([model.travellers.rows.length, model.travellers.hasMore]).toEqual([18, false]);
  const self = named('林小满');
  model.toggle(self);
  operator.switches.set('deleteTouristById', { refuse: { code: 400, msg: '该出行人有未完成的订单' } }, { times: 1 });
  await model.remove(self);
  expect([HUD.text, model.isChosen(self)]).toEqual(['该出行人有未完成的订单', true]);
  await model.remove(self);
  expect([named('林小满'), model.isChosen(self)]).toEqual([undefined, false]);
});

test('a record keeps what the form does not show', async () => {
  const { model, named, openScreen, book } = await openBook();
  const before = book().find(({ name }) => name === '欧阳嘉树')!;
  const refresh = jest.fn();
  const editor = new TravellerEditorModel(openScreen('addOutManInfo'), named('欧阳嘉树'), refresh);
  editor.set({ paperType: 1 });
  expect(editor.isForTravel).toBe(false);
  await editor.save();
  expect(book().find(({ touristId }) => touristId === before.touristId)).toEqual({ ...before, paperType: 1 });
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(model.travellers.rows).toContain(named('欧阳嘉树'));
});

test('one save makes one traveller, whose fields are checked in turn', async () => {
  const { openScreen, book, HUD, stack } = await openBook();
  const editor = new TravellerEditorModel(openScreen('addOutManInfo'));
  const count = book().length;
  for (const [change, words] of [
    [{ name: '苏晴' }, '姓名不能为空'],
    [{ paperNum: '330106199001010022' }, '证件号不能为空'],
    [{ tel: '12800000001' }, '请输入正确的手机号'],
    [{ tel: '13900000001' }, '请输入正确的手机号'],
  ] as const) {
    await editor.save();
    expect(HUD.text).toBe(words);
    editor.set(change);
  }
  await Promise.all([editor.save(), editor.save()]);
  await editor.save();
  expect(book()).toHaveLength(count + 1);
  expect(stack.top.id).toBe('choiceOutMen');
});

test.each([
  ['offline', 1],
  ['lost', 0],
])(
  'after an answer that was %s the book shows who is in it by now, and the next try adds nobody twice',
  async (fault, missing) => {
    const { openScreen, operator, book, HUD } = await openBook();
    const count = book().length;
    const refresh = jest.fn();
    const editor = new TravellerEditorModel(openScreen('addOutManInfo'), undefined, refresh);
    editor.set({ name: '苏晴', paperNum: '330106199001010022', tel: '13900000001' });
    operator.switches.set('createTourist', { [fault]: true } as Fault, { times: 1 });
    await editor.save();
    expect([refresh.mock.calls.length, book().length]).toEqual([1, count + 1 - missing]);
    editor.set({ tel: '13900000002' });
    await editor.save();
    expect([HUD.text, book().length, book()[0]!.tel]).toEqual(['添加成功', count + 1, '13900000002']);
  },
);
