/*
 * Checks the receiver model, the title editor and the invoice helpers against a test app that
 * answers requests and records them. setUp logs in, opens the receiver screen and starts its
 * model. The tests then play the part of the screens opened on top, by taking the callbacks out of
 * the top screen's parameters and calling them.
 */
import { until } from '../../../test/settle';
import { createTestApp } from '../../../test/testApp';
import { hasEmail, noInvoice, readInvoice } from './invoiceInfo';
import { ReceiverModel } from './ReceiverModel';
import { TitleEditor } from './TitleEditor';

/**
 * The given parameters are spread last, so a test can replace any default, done included.
 */
function setUp(params: Partial<ConstructorParameters<typeof ReceiverModel>[1]> = {}) {
  const app = createTestApp();
  app.logIn();
  const done = jest.fn();
  const model = new ReceiverModel(app.openScreen('InvoiceReceiverPage'), {
    isUseInvoice: true,
    selectedInvoiceData: undefined,
    done,
    ...params,
  });
  model.start();
  /** What the screen on top was opened with. */
  const opened = <T>() => app.stack.top.params as T;
  return { ...app, done, model, opened };
}

test('the usual invoice is there, and another title keeps the address typed before', async () => {
  const { model, done, opened, stack } = setUp();
  // The opener passed nothing, so the content stays empty until the usual draft has arrived.
  await until(() => model.draft.content !== '');
  model.typeEmail();
  const { defaultText, onSave } = opened<{ defaultText: string; onSave: (text: string) => unknown }>();
  expect([defaultText, onSave('nobody')]).toEqual(['xiaoman@example.com', '请输入正确的邮箱地址']);
  // Words around an address are allowed, and the text is kept as typed, words included.
  expect(onSave('财务 pay@cloud.cn')).toBeUndefined();
  stack.back();
  model.pickTitle();
  // This row names its type invoiceType and has no number. readInvoice has to turn that into
  // titleType 2 and an empty number, and carry the extra tax field through to done.
  opened<{ didSelectedInvoice: (row: object) => void }>().didSelectedInvoice({
    id: 9,
    invoiceType: 2,
    title: '周远',
    tax: 'kept',
  });
  stack.back();
  model.finish();
  const invoice = {
    id: 9,
    titleType: 2,
    title: '周远',
    number: '',
    tax: 'kept',
    email: '财务 pay@cloud.cn',
    content: '代订住宿费',
  };
  expect(done).toHaveBeenCalledWith(true, expect.objectContaining(invoice));
  expect(stack.top.id).toBe('mainPage');
});

test('what the opener had is shown without a question, and stays as it was', () => {
  // Freezing the record makes a write to it fail instead of passing unnoticed.
  const given = Object.freeze({ titleType: 2, title: '周远', content: '住宿费', email: '' });
  const { model, done, HUD, logIn, operator, session } = setUp({ selectedInvoiceData: given });
  model.changeType(1);
  session.logout();
  logIn();
  model.finish();
  // This message needs a title and type 1, so both the opener's title and the type chosen here
  // must have outlived the logout.
  expect([HUD.text, done.mock.calls.length]).toEqual(['请填写纳税人识别号', 0]);
  model.changeType(2);
  model.turn(false);
  model.finish();
  expect(done).toHaveBeenCalledWith(false, {});
  // The given content is not empty, so start had no reason to ask.
  expect(operator.callsTo('invoice')).toHaveLength(0);
});

test('a refused default is told, and a title can still be chosen', async () => {
  const app = createTestApp();
  app.logIn();
  app.operator.switches.set('invoice/info', { refuse: { code: 400, msg: '开票服务维护中' } });
  // An empty record has no content, so start does ask and gets the refusal. No title results, and
  // finish stops at that even with the switch off.
  const model = new ReceiverModel(app.openScreen('InvoiceReceiverPage'), { isUseInvoice: false, selectedInvoiceData: {} });
  model.start();
  await until(() => app.HUD.text === '开票服务维护中');
  model.finish();
  expect(app.HUD.text).toBe('请选择发票抬头');
});

test('a new title is stored once, however often it is tapped', async () => {
  const { openScreen, HUD, operator, stack } = setUp();
  const onSaved = jest.fn();
  const editor = new TitleEditor(openScreen('InvoiceEditPage'), noInvoice, onSaved);
  await editor.save();
  expect(HUD.text).toBe('请填写发票抬头');
  editor.changeType(2);
  editor.typeTitle();
  const { onSave } = stack.top.params as { onSave: (text: string) => unknown };
  expect([onSave(''), onSave('陈安')]).toEqual(['发票抬头不能为空', undefined]);
  stack.back();
  // Both saves start before either has ended. One body, one onSaved call and one pop show that the
  // second did nothing.
  await Promise.all([editor.save(), editor.save()]);
  expect(operator.callsTo('invoice/save').map(({ body }) => body)).toEqual([{ id: 0, titleType: 2, title: '陈安', number: '' }]);
  expect([onSaved.mock.calls.length, stack.top.id]).toEqual([1, 'InvoiceReceiverPage']);
});

test('a title whose answer was lost is not stored a second time', async () => {
  const { openScreen, operator } = setUp();
  const editor = new TitleEditor(openScreen('InvoiceEditPage'), { titleType: 2, title: '陈安', number: '' });
  // Only the first save loses its answer. The second finds the title in the list and posts with
  // its id, hence 0 first and another number after it.
  operator.switches.set('invoice/save', { lost: true }, { times: 1 });
  await editor.save();
  await editor.save();
  const ids = operator.callsTo('invoice/save').map(({ body }) => body.id);
  expect(ids).toEqual([0, expect.any(Number)]);
  expect(ids[1]).not.toBe(0);
});

// "a@b" fails because a dot has to follow the first part of the host, and "a@-b.cn" because such a
// part can't begin with a hyphen.
test.each([
  ['a@b.cn', true],
  ['请发到 a.b+c@mail-1.example.com 谢谢', true],
  ['', false],
  ['a@b', false],
  ['@b.cn', false],
  ['a@-b.cn', false],
])('%j holds an address: %s', (text, holds) => expect(hasEmail(text)).toBe(holds));

// The pattern takes a single character before the @, so the long run in front of it is not scanned
// again and again.
test('a very long text is no address', () => expect(hasEmail(`${'a'.repeat(50_000)}@${'a'.repeat(50_000)}`)).toBe(false));

test('a record without a type is a company', () => expect(readInvoice(undefined)).toEqual(noInvoice));
