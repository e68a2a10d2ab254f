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
])('%s', (path, id, params) => {
  const parsed = parseRouterPath(path);
  expect(parsed).toEqual({ id, params });
  expect(Object.getPrototypeOf(parsed.params)).toBe(Object.prototype);
});
