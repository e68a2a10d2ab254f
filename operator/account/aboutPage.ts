import { at } from '../kernel/addresses';
import { Document } from '../kernel/replies';
import type { Operator } from '../operator';

const chapters = [
  ['会员，让好生活更省', '我们为会员挑选好物、酒店和旅行，把省下的钱还给每一位会员。'],
  ['严选好物', '商城里的每一件商品都经过试用和比价，七天内不满意可以退。'],
  ['专属管家', '每位会员都有自己的管家，下单、出行、售后，一句话就能找到人。'],
];

/** The operator's site, as far as the app shows it. */
export function aboutPage(op: Operator): void {
  const text = chapters.map(([title, words]) => `<section><h2>${title}</h2><p>${words}</p></section>`).join('');
  op.onPage(
    'GET',
    at.web + 'about',
    () =>
      new Document(`<!doctype html>
<html lang="zh-CN"><meta name="viewport" content="width=device-width"><title>关于我们</title>
<style>
  body { margin: 0; font: 15px/1.8 sans-serif; color: #555; }
  header { padding: 56px 24px; color: #fff; background: linear-gradient(135deg, #ff9b62, #ee6a38); }
  h1 { margin: 0; font-size: 28px; }
  section { padding: 20px 24px 0; }
  h2 { margin: 0; font-size: 18px; color: #333; }
  p { margin: 6px 0 0; }
</style>
<header><h1>Quilo</h1>自在生活，会员相伴</header>${text}</html>`),
  );
}
