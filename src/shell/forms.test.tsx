import { act, fireEvent, screen } from '@testing-library/react-native';
import { observer } from 'mobx-react-lite';

import { createOperator } from '../../operator/createOperator';
import { addCard } from '../../operator/wallet/bankCards';
import { openings } from '../../test/openings';
import { draw, stopTimers } from '../../test/openPage';
import { settled } from '../../test/settle';
import { createTestApp, type TestApp } from '../../test/testApp';
import { useServices } from '../core/screen/contexts';
import { AlertHost } from './AlertHost';
import { OverlayHost } from './OverlayHost';
import { RouteScreen } from './RouteScreen';
import { hasScreen } from './routes';

/**
 * Every form that members send, with the taps that send it. Before each, all inputs are filled in. Searches, logins
 * and pages that only hand on what was typed ask for no member.
 */
const forms: Record<string, string[]> = {
  memberInfoDetermine: ['保存'],
  changePhone: ['确定'],
  IdentificationPage: ['提交认证'],
  IdentificationConfirmPage: ['提交认证'],
  buyCardPayPal: ['提交'],
  bindCard: ['确认绑定'],
  DUVASecond: ['发送', '下一步', '下一步', '请选择', '同学', '请选择', '母', '下一步', '确认提交'],
  addAddress: ['保存并使用'],
  InvoiceEditPage: ['发票抬头：', '保存', '纳税人识别号：', '保存', '完成'],
  GetMoney: ['确认提交'],
  addBank: ['请选择', '完成', '确认添加'],
  bankCard: ['确认绑定'],
  ChangeSteward: ['绑定', '绑定'],
  hotelOrder: ['去支付'],
  freeHotelOrder: ['提交订单'],
  hourHotelOrder: ['提交订单'],
  discountHotelOrder: ['提交订单'],
  overSeaHotelFillOrder: ['提交订单'],
  addTravelInfomation: ['保存'],
  addOutManInfo: ['保存'],
  customTourSecond: ['9.9元 获取方案', '支付宝', '去支付'],
  ChatRoomPage: ['发送'],
  GroupChatRoomPage: ['发送'],
  oilRefundPage: ['提交', '确定'],
  oilInputMoneyPage: ['确认支付'],
};

const anything = /(?:)/;
/** What is typed, by the words at the input. Nothing of it is any member's own. */
const samples: [RegExp, string][] = [
  [/手机|电话/, '13712345678'],
  [/验证码/, '8888'],
  [/有效期/, '2040-01-31'],
  [/身份证|证件号码/, '11010119900307109X'],
  [/卡号/, '6222021234567890128'],
  [/邮箱/, 'yu@example.com'],
  [/拼音/, 'YU'],
  // All that there is, as nothing less can be drawn.
  [/提现/, '1268.50'],
  [/金额|年限/, '120'],
  [/Quilo号/, '666888'],
  [anything, '平江路'],
];

const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));
addCard(operator.state, operator.state.members.byId(10_001)!, { bankId: 1, number: '6222020000000000001', holder: '林小满' });

beforeEach(stopTimers);

/** All open screens, without the tabs below and the login above them. */
const Screens = observer(function Screens() {
  const open = useServices().stack.routes.filter(({ id }) => id !== 'mainPage' && id !== 'login');
  return (
    <>
      {open.map((route) => (
        <RouteScreen key={route.key} route={route} />
      ))}
      <OverlayHost />
      <AlertHost />
    </>
  );
});

async function open(id: string, isMember: boolean) {
  const app = createTestApp({ hasScreen, operator });
  await app.session.restore();
  if (isMember) app.logIn();
  app.stack.change([...app.stack.routes, app.stack.route(id, usual[id])]);
  await draw(app, <Screens />);
  await rest();
  return app;
}

const rest = () =>
  act(async () => {
    await settled();
    jest.advanceTimersByTime(600);
    await settled();
  });

async function fillIn(): Promise<string[]> {
  const inputs = screen.queryAllByDisplayValue(anything).map(({ props }) => {
    const words = `${props.accessibilityLabel} ${props.placeholder}`;
    return { props, text: samples.find(([pattern]) => pattern.test(words))![1] };
  });
  await act(() => inputs.forEach(({ props, text }) => props.onChangeText(text)));
  return inputs.map(({ text }) => text);
}

/** The member's login ends elsewhere, just before the last tap. */
async function send(app: TestApp, taps: string[]) {
  const typed = new Set<string>();
  for (const [index, name] of taps.entries()) {
    for (const text of await fillIn()) typed.add(text);
    const member = operator.state.members.byId(Number(app.appStore.id));
    if (member && index === taps.length - 1) operator.state.members.issueToken(member);
    await fireEvent.press(screen.getAllByText(name).at(-1)!);
    await rest();
  }
  // On top, and once.
  expect(app.routeIds().indexOf('login')).toBe(app.routeIds().length - 1);
  return [...typed];
}

async function passLogin(app: TestApp, mobile?: string) {
  await act(() => {
    app.logIn(mobile);
    app.stack.back();
  });
  await rest();
}

/** In an input, or as words of the page: an unsent message, an invoice's title. */
const standing = (texts: string[]) =>
  texts.filter((text) => screen.queryAllByDisplayValue(text).length + screen.queryAllByText(text).length > 0);

describe.each(Object.entries(forms))('%s', (id, taps) => {
  test('a login that runs out costs nothing', async () => {
    const app = await open(id, true);
    const typed = await send(app, taps);
    await passLogin(app);
    expect(standing(typed)).toEqual(typed);
  });

  test('another member finds nothing of it', async () => {
    const app = await open(id, true);
    const typed = await send(app, taps);
    await passLogin(app, '13800000002');
    expect(standing(typed)).toEqual([]);
  });

  /** Some forms ask them to log in at once. */
  test('a visitor logs in and goes on', async () => {
    const app = await open(id, false);
    const typed = app.stack.top.id === 'login' ? [] : await send(app, taps);
    await passLogin(app);
    expect(app.routeIds()).toContain(id);
    expect(standing(typed)).toEqual(typed);
  });
});
