/** Guards against a page that grows with the room it is given. */
const highest = 60_000;

/** The one thing a page may tell the app: how high it is. */
export function readHeight(message: unknown): number | undefined {
  const height = Number(message);
  return Number.isFinite(height) && height >= 0 && height <= highest ? Math.ceil(height) : undefined;
}

const look = `body{margin:0;display:flow-root;font:15px/1.7 -apple-system,"PingFang SC",sans-serif;color:#333;
overflow-wrap:break-word;-webkit-text-size-adjust:100%}
img,video,table,iframe{max-width:100%!important}img{height:auto!important;vertical-align:top}
body>:first-child{margin-top:0}body>:last-child{margin-bottom:0}`;

/** What a page says when its scripts lead away from it. */
export const hasLeft = 'left';

const ownScript = `function say(v){if(window.ReactNativeWebView)ReactNativeWebView.postMessage(String(v));else parent.postMessage(v,'*')}
addEventListener('beforeunload',function(){say('${hasLeft}')});
addEventListener('click',function(e){var a=e.target.closest&&e.target.closest('a,area');if(a)a.target='_blank'},true);
addEventListener('DOMContentLoaded',function(){
function tell(){say(document.body.getBoundingClientRect().height)}
new ResizeObserver(tell).observe(document.body);tell()})`;

/**
 * A page around HTML from outside. It measures itself by a script of ours; the content's own scripts
 * run only when they are allowed. Its links open outside, and its meta elements, which could lead away
 * without a tap, are none any more.
 */
export function pageAround(html: string, scripts: boolean): string {
  const nonce = Array.from({ length: 4 }, () => Math.random().toString(36).slice(2)).join('');
  const policy = scripts
    ? ''
    : `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${nonce}'; object-src 'none'; form-action 'none'">`;
  return `<!doctype html><html><head><meta charset="utf-8">${policy}
<meta name="viewport" content="width=device-width,initial-scale=1,maximum-scale=1"><base target="_blank">
<style>${look}</style><script nonce="${nonce}">${ownScript}</script></head><body>${html.replace(/<meta/gi, '<x-meta')}</body></html>`;
}
