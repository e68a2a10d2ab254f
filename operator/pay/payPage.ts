/*
 * Builds the HTML of the cashier as plain strings: the form to pay or cancel, the result, and a
 * page for a message. All three share one frame with its styles inline, and each carries `back`,
 * the address to return to. The form posts the order number, `back` and the pressed button's
 * choice; the reply leads on to the result page. Nothing here changes an order.
 */
import type { Order } from './orders';
import { escapeHtml } from '../kernel/html';

const style = `
*{box-sizing:border-box}
body{margin:0;min-height:100vh;background:#f4f5f8;color:#22252c;
  font:16px/1.5 -apple-system,"PingFang SC","Noto Sans CJK SC","Microsoft YaHei",sans-serif}
main{max-width:420px;margin:0 auto;padding:56px 20px 32px;text-align:center}
.card{background:#fff;border-radius:16px;padding:32px 20px 20px;box-shadow:0 8px 24px rgba(30,40,80,.06)}
.mark{width:64px;height:64px;margin:0 auto 16px;border-radius:50%;color:#fff;font-size:32px;line-height:64px}
.title{margin:0;color:#70757f;overflow-wrap:anywhere}
.amount{margin:4px 0 24px;font-size:40px;font-weight:600;letter-spacing:-.5px}
.amount small{font-size:22px;margin-right:2px}
dl{display:flex;justify-content:space-between;gap:16px;margin:0;padding:16px 0;border-top:1px solid #eef0f4;font-size:14px}
dt{color:#9196a1;white-space:nowrap}dd{margin:0;text-align:right;overflow-wrap:anywhere}
button,.link{display:block;width:100%;margin-top:12px;padding:13px;border:0;border-radius:24px;font:inherit;
  font-weight:500;text-decoration:none;cursor:pointer}
.go{margin-top:28px;background:#1677ff;color:#fff}.stop{background:#fff;color:#5b606b}
button:disabled{opacity:.5}
.note{margin-top:24px;color:#a5aab4;font-size:12px}`;

/**
 * Title and content go in as they are, so whoever calls this must have escaped any text that comes
 * from an order or a request.
 */
const page = (title: string, content: string) => `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8"><title>${title}</title>
<meta name="viewport" content="width=device-width,initial-scale=1"><style>${style}</style></head>
<body><main>${content}<p class="note">开发环境收银台，不会产生真实扣款</p></main></body></html>`;

const mark = (sign: string, color: string) => `<div class="mark" style="background:${color}">${sign}</div>`;
/**
 * Escapes the value but not the label, which therefore has to be fixed text.
 */
const row = (label: string, value: string) => `<dl><dt>${label}</dt><dd>${escapeHtml(value)}</dd></dl>`;
const amount = (order: Order) => `<p class="amount"><small>¥</small>${order.amount.toFixed(2)}</p>`;

/** Replaces its own history entry, so that the browser still lets the result page close the tab. */
const sendInPlace = `<script>
document.querySelector('form').addEventListener('submit', async (event) => {
  event.preventDefault();
  const form = event.target;
  const fields = new URLSearchParams(new FormData(form, event.submitter));
  form.querySelectorAll('button').forEach((button) => { button.disabled = true; });
  try {
    const reply = await fetch(form.action, { method: 'POST', body: fields });
    location.replace(reply.url);
  } catch {
    form.querySelectorAll('button').forEach((button) => { button.disabled = false; });
  }
});
</script>`;

/**
 * Number and `back` travel as hidden fields, since the next request knows nothing of this one.
 * Both buttons submit the same form, and only the pressed one sends its `choice`. The script takes
 * over the submit, follows the redirect and replaces the current page with the address it ended
 * at; if the request fails, it enables the buttons again.
 */
export function payPage(order: Order, back: string): string {
  return page(
    '收银台',
    `<form class="card" method="post" action="/web/pay">
      <p class="title">${escapeHtml(order.title)}</p>${amount(order)}
      ${row('订单编号', order.number)}
      <input type="hidden" name="number" value="${escapeHtml(order.number)}">
      <input type="hidden" name="back" value="${escapeHtml(back)}">
      <button class="go" name="choice" value="pay">确认支付</button>
      <button class="stop" name="choice" value="cancel">取消支付</button>
    </form>${sendInPlace}`,
  );
}

export function resultPage(order: Order, back: string): string {
  // Only `paid` decides, so any order not yet paid reads as a cancelled payment, whichever button
  // led here.
  const outcome = order.paid ? mark('✓', '#19b36b') : mark('!', '#f5a623');
  return page(
    order.paid ? '支付成功' : '支付已取消',
    `<div class="card">${outcome}
      <p class="title">${order.paid ? '支付成功' : '支付已取消，订单尚未付款'}</p>${amount(order)}
      ${row('订单编号', order.number)}${wayBack(back)}</div>`,
  );
}

/**
 * For when there is no order to show, such as an unknown number or a refused payment; the message
 * is escaped here, so callers pass plain text.
 */
export function messagePage(message: string, back: string): string {
  return page(
    '收银台',
    `<div class="card">${mark('!', '#f5a623')}<p class="title">${escapeHtml(message)}</p>${wayBack(back)}</div>`,
  );
}

/** Without an address to return to, the page was opened in a tab of its own. */
function wayBack(back: string): string {
  // Only a full http or https address becomes a link. An empty value, a bare path or another
  // scheme gets the button instead.
  if (/^https?:\/\//i.test(back)) return `<a class="link go" href="${escapeHtml(back)}">返回应用</a>`;
  // Browsers may decline to close a tab that no script opened; the hint then becomes visible and
  // asks the member to do it.
  return `<button class="go" onclick="window.close();document.getElementById('hint').hidden=false">返回应用</button>
    <p class="note" id="hint" hidden>请关闭此页面，回到应用查看订单</p>`;
}
