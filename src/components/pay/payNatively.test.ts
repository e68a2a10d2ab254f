import { TurboModuleRegistry } from 'react-native';

import { payNatively } from './payNatively';

const pay = jest.fn<Promise<unknown>, [unknown]>();
let modules: Record<string, unknown>;

beforeEach(() => {
  pay.mockReset();
  modules = { WeChat: { pay }, Alipay: { pay } };
  jest.spyOn(TurboModuleRegistry, 'get').mockImplementation((name) => (modules[name] ?? null) as never);
});

const body = {
  partnerid: 'merchant',
  prepayid: 'prepared',
  noncestr: 'random',
  timestamp: 1700000000,
  package: 'Sign=WXPay',
  sign: 'signature',
  sdkParams: 'order=1&sign=x',
};

test.each([
  [1, { errCode: 0 }, 'paid'],
  [1, { errCode: -2 }, 'cancelled'],
  [1, { errCode: -1 }, 'failed'],
  [1, {}, 'unknown'],
  [1, undefined, 'unknown'],
  [2, [{ resultStatus: '9000' }], 'paid'],
  [2, [{ resultStatus: '6001' }], 'cancelled'],
  [2, [{ resultStatus: '4000' }], 'failed'],
  [2, [{ resultStatus: '8000' }], 'unknown'],
  [2, [], 'unknown'],
  [2, 'nonsense', 'unknown'],
] as const)('way %i, answer %j: %s', async (way, answer, outcome) => {
  pay.mockResolvedValue(answer);
  expect(await payNatively(way, body)).toBe(outcome);
});

test('a call that breaks off may have paid; a missing app cannot have', async () => {
  pay.mockRejectedValue(new Error('lost'));
  expect([await payNatively(1, body), await payNatively(2, body)]).toEqual(['unknown', 'unknown']);
  modules = {};
  expect([await payNatively(1, body), await payNatively(2, body)]).toEqual(['failed', 'failed']);
});

test('hands each app its half of the parameters, as the server wrote them', async () => {
  pay.mockResolvedValue(undefined);
  await payNatively(1, body);
  await payNatively(2, body);
  expect(pay.mock.calls).toEqual([
    [
      {
        partnerId: 'merchant',
        prepayId: 'prepared',
        nonceStr: 'random',
        timeStamp: 1700000000,
        package: 'Sign=WXPay',
        sign: 'signature',
      },
    ],
    ['order=1&sign=x'],
  ]);
});
