import { TurboModuleRegistry } from 'react-native';

import { WX_APPID } from '../../core/env/editions';
import { mayOpen } from '../../platform/openUrl/addresses';
import { openExternal } from '../../platform/openUrl/openUrl';
import { launchGateway } from './launchGateway';

jest.mock('../../platform/openUrl/openUrl', () => ({ openExternal: jest.fn() }));
const open = jest.mocked(openExternal);
const launchMiniProgram = jest.fn();

beforeEach(() => {
  open.mockReset().mockImplementation(async (url) => mayOpen(url));
  jest.spyOn(TurboModuleRegistry, 'get').mockReturnValue({ launchMiniProgram } as never);
});

const reply = (response: object) => ({ code: 200, pay: { response } });

test('the bank link escapes its two texts and leaves the signed values alone', async () => {
  const getwayBody = {
    domain: 'https://bank.example/pay',
    bgUrl: 'https://shop.example/back?a=1&b=中',
    productName: '礼盒 A\ud83c',
    orderId: 'N1',
    orderAmount: 1200,
    signMsg: 'a+b/c==',
  };
  expect(await launchGateway(reply({ getwayBody }), 1, 'N1')).toBe(true);
  expect(open).toHaveBeenCalledWith(
    'https://bank.example/pay?bgUrl=https://shop.example/back?a=1&b=%E4%B8%AD' +
      '&inputCharset=&language=&merchantAcctId=&mobileGateway=&orderAmount=1200&orderId=N1&orderTime=&payType=' +
      '&productName=%E7%A4%BC%E7%9B%92%20A&productNum=&signMsg=a+b/c==&signType=&version=',
  );
});

test.each([
  ['Alipay page', 2, reply({ getwayUrl: 'https://pay.example/?id=1' }), true],
  ['no address', 2, reply({}), false],
  ['hostile address', 2, reply({ getwayUrl: 'javascript:alert(1)' }), false],
  ['no bank form', 1, reply({}), false],
  ['no pay record', 1, { code: 200 }, false],
] as const)('%s', async (_, way, answer, outcome) => {
  expect(await launchGateway(answer, way, 'N1')).toBe(outcome);
});

test('WeChat pays in the mini-program', async () => {
  expect(await launchGateway({ code: 200 }, 8, 'N1')).toBe(true);
  expect(launchMiniProgram).toHaveBeenCalledWith(WX_APPID, '/page/Dovuzuvi/pages/AppPay/AppPay?ordersn=N1');
});
