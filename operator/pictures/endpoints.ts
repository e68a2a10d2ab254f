/*
 * Serves the drawings as SVG pages: the path gives kind and seed, the query text and size.
 * Browsers may keep a picture for 86400 seconds, a day, so a changed drawing can show up late.
 */
import { Document } from '../kernel/replies';
import type { Operator } from '../operator';
import { draw } from './draw';

/** /pictures/<kind>/<seed>.svg?text=...&size=750x300: the same address always gives the same picture. */
export function pictureEndpoints(op: Operator): void {
  op.onPage('GET', '/pictures/', (call) => {
    const [kind = '', file = ''] = call.segments;
    const svg = draw(kind, file.replace(/\.svg$/, ''), { text: call.text('text'), size: call.text('size') });
    return new Document(svg, 'image/svg+xml; charset=utf-8', 200, { 'Cache-Control': 'max-age=86400' });
  });
}
