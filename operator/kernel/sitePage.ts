import { Document } from './replies';

export type Chapter = [title: string, text: string];
export type Page = [title: string, slogan: string, ...chapters: Chapter[]];

/** A page of the operator's site, with what it is about in a picture. Its words are HTML. */
export const sitePage = ([title, slogan, ...chapters]: Page, picture = '') =>
  new Document(`<!doctype html>
<html lang="zh-CN"><meta name="viewport" content="width=device-width"><title>${title}</title>
<style>
  body { margin: 0; font: 15px/1.8 sans-serif; color: #555; }
  header { padding: 56px 24px; color: #fff; background: linear-gradient(135deg, #ff9b62, #ee6a38); }
  h1 { margin: 0; font-size: 28px; }
  img { display: block; width: 100%; max-height: 360px; object-fit: cover; }
  section { padding: 20px 24px 0; }
  h2 { margin: 0; font-size: 18px; color: #333; }
  p { margin: 6px 0 0; }
  a { color: #ca320c; }
</style>
<header><h1>${title}</h1>${slogan}</header>
${picture && `<img src="${picture}" alt="">`}
${chapters.map(([heading, text]) => `<section><h2>${heading}</h2><p>${text}</p></section>`).join('')}</html>`);
