import { at } from '../../kernel/addresses';
import { escapeHtml } from '../../kernel/html';
import { Document } from '../../kernel/replies';
import type { Operator } from '../../operator';
import { inbox } from './Inbox';

/** What friends see of a message that was shared with them. */
export function sharedPages(op: Operator): void {
  for (const name of ['news_details', 'news_downLoad'])
    op.onPage('GET', `${at.web}app/${name}.html`, (call, state) => {
      const { title, page = '', summary } = state.get(inbox).find(call.text('id'), undefined);
      return new Document(`<!doctype html>
<html lang="zh-CN"><meta name="viewport" content="width=device-width"><title>${escapeHtml(title)}</title>
<style>body { margin: 24px; font: 16px/1.8 sans-serif; color: #333 } img { max-width: 100%; border-radius: 8px }</style>
<h2>${escapeHtml(title)}</h2>${page || escapeHtml(summary)}</html>`);
    });
}
