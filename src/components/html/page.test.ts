import { pageAround, readHeight } from './page';

test.each([
  ['320.4', 321],
  [320, 320],
  [-1, undefined],
  ['1e9', undefined],
  ['alert(1)', undefined],
  [{ height: 3 }, undefined],
])('a page may only tell its height: %j', (message, height) => {
  expect(readHeight(message)).toBe(height);
});

test("only the app's own script runs, unless the content's are allowed", () => {
  const html = '<script>steal()</script>';
  const [, nonce] = /script-src 'nonce-(\w+)'/.exec(pageAround(html, false)) ?? [];
  expect(nonce?.length).toBeGreaterThan(20);
  // The content cannot know it: the next page has another.
  expect(pageAround(html, false)).not.toContain(nonce);
  expect(pageAround(html, true)).not.toContain('Content-Security-Policy');
});

test('content cannot lead away by itself', () => {
  const page = pageAround('<META http-equiv="&#114;efresh" content="0;url=https://a.cn">', true);
  expect(page).not.toMatch(/<meta[^>]*efresh/i);
});
