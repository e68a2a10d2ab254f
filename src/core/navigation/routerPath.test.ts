import { parseRouterPath } from './routerPath';

test.each([
  ['router://lineDetail?id=12&needLogin=1', 'lineDetail', { id: '12', needLogin: '1' }],
  ['before router://sign', 'sign', {}],
  ['router://sign?a=1router://rank?b=2', 'sign', { a: '1' }],
  ['router://NewGoodsDetail?', 'NewGoodsDetail', {}],
  ['router://NewGoodsDetail?nothing', 'NewGoodsDetail', {}],
  ['router://webView?goods_id=7', 'webView', { id: '7' }],
  ['router://webView?id=1&id=2', 'webView', { id: '2' }],
  ['router://webView?name=a%20b=c', 'webView', { name: 'a%20b' }],
  ['router://', '', {}],
  ['router://sign?navigator=x&appStore=x&HUD=x&constructor=x&id=3', 'sign', { id: '3' }],
  ['router://sign?__proto__=x', 'sign', {}],
  ['router://sign?a==1&b=2', 'sign', { a: '', b: '2' }],
  ['router://newRegister?type=1&mapId=7&my_mapId=7', 'newRegister', { type: '1' }],
  ['router://payStatusCallback?orderSn=A1&payStatus=1', 'payStatusCallback', { orderSn: 'A1' }],
])('%s', (path, id, params) => {
  const parsed = parseRouterPath(path);
  expect(parsed).toEqual({ id, params });
  expect(Object.getPrototypeOf(parsed.params)).toBe(Object.prototype);
});

test('a link of one endless word holds nothing up', () => {
  const start = performance.now();
  parseRouterPath(`router://sign?${'a'.repeat(200_000)}`);
  expect(performance.now() - start).toBeLessThan(500);
});
