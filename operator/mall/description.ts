import { escapeHtml } from '../kernel/html';
import type { Goods } from './goods';

const promises: [string, string][] = [
  ['正品保障', '品牌授权，假一赔十'],
  ['极速发货', '下单后 24 小时内发出'],
  ['售后无忧', '签收 7 天内可申请退换'],
];

/** The product's own page: text and long pictures, as a supplier would write it. */
export function description(goods: Goods, origin: string): string {
  const picture = (part: string, text: string) =>
    `<img src="${origin}/pictures/detail/${goods.picture}-${part}.svg?text=${encodeURIComponent(text)}" alt="" style="display:block;width:100%">`;
  const rows = [
    ['品牌', goods.brand],
    ['供应商', goods.supplier],
    ...goods.specs.map(({ title, texts }) => [title, texts.join(' / ')]),
  ];
  return `<div style="font:15px/1.7 -apple-system,'PingFang SC','Noto Sans CJK SC',sans-serif;color:#333;margin:0">
<h3 style="margin:16px 16px 4px;font-size:18px">${escapeHtml(goods.name)}</h3>
<p style="margin:0 16px 16px;color:#777">${escapeHtml(goods.info)}</p>
<table style="width:calc(100% - 32px);margin:0 16px 16px;border-collapse:collapse;font-size:13px">${rows
    .map(
      ([title = '', text = '']) =>
        `<tr><td style="width:72px;padding:8px 0;color:#999;border-bottom:1px solid #eee">${escapeHtml(title)}</td><td style="padding:8px 0;border-bottom:1px solid #eee">${escapeHtml(text)}</td></tr>`,
    )
    .join('')}</table>
${picture('story', `${goods.brand}|${goods.info}`)}
${picture('detail', '细节之处见品质')}
<ul style="margin:16px;padding:0;list-style:none">${promises
    .map(([title, text]) => `<li style="margin-bottom:8px"><b>${title}</b>　${text}</li>`)
    .join('')}</ul></div>`;
}
