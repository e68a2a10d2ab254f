import { act, fireEvent, screen } from '@testing-library/react-native';

import { createOperator } from '../../operator/createOperator';
import { openings } from '../../test/openings';
import { openPage, stopTimers } from '../../test/openPage';
import { settled } from '../../test/settle';
import { createTestApp } from '../../test/testApp';

const operator = createOperator();
const usual: Record<string, object> = openings(createTestApp({ operator }));

beforeEach(stopTimers);

test.each([
  ['daRenDetail', 'getBriefInfo', '在大理开过客栈'],
  ['DaRenHomePage', 'getBriefInfo', '在大理开过客栈'],
  ['VeskNoticePage', 'msgDescAfterLogin', '订单等待付款'],
  ['InstructionPage', 'qlQrcode', '我的邀请码'],
  ['LotteryPage', 'getListOfAll', '抽奖规则'],
  ['ShopHomePage', 'getFlashTime', '抢购中'],
  ['ShopHomePage', 'getFlashGoodsV2', '已售'],
  ['customTourFirst', 'customized/list', '三代同游江南水乡'],
])('%s says what the server refused of it, and asks again for that', async (id, path, words) => {
  operator.switches.set(path, { refuse: { code: 500, msg: '系统繁忙' } }, { times: 1 });
  await openPage(operator, id, usual[id] ?? {}, true);
  const shows = (text: string) => screen.queryAllByText(text, { exact: false }).length > 0;
  expect(shows(words)).toBe(false);
  await act(async () => {
    fireEvent.press(screen.getAllByText('系统繁忙', { exact: false })[0]!);
    await settled();
  });
  expect([shows(words), shows('系统繁忙')]).toEqual([true, false]);
});
