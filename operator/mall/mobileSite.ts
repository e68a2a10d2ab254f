import { at } from '../kernel/addresses';
import { escapeHtml } from '../kernel/html';
import { Document } from '../kernel/replies';
import type { Operator } from '../operator';
import { catalogue } from './catalogue';
import { firstSku } from './rows';

/** The maker's shop for phone browsers, as far as the app leads there. */
export function mobileSite(op: Operator): void {
  op.onPage('GET', `${at.web}phone/`, (_call, state) => {
    const goods = state.get(catalogue).onShelf().slice(0, 12);
    const rows = goods.map((one) => `<li>${escapeHtml(one.name)}<b>¥${firstSku(one).price}</b></li>`).join('');
    return new Document(`<!doctype html>
<html lang="zh-CN"><meta name="viewport" content="width=device-width"><title>Vesk商城</title>
<style>
  body { margin: 0 auto; max-width: 480px; padding: 20px; font: 15px/1.6 sans-serif; color: #333; }
  h1 { color: #ff6032; }
  ul { margin: 0; padding: 0; list-style: none; }
  li { display: flex; justify-content: space-between; gap: 16px; padding: 12px 0; border-bottom: 1px solid #eee; }
  b { color: #ff6032; }
</style>
<h1>Vesk商城</h1><ul>${rows}</ul></html>`);
  });
}
