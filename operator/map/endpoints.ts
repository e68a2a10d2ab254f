/*
 * Serves map tiles as SVG from a path of zoom, column and row, after forcing these numbers into
 * the range that exists.
 */
import { Document } from '../kernel/replies';
import type { Operator } from '../operator';
import { drawTile } from './tile';

export function mapEndpoints(op: Operator): void {
  op.onPage('GET', '/web/tiles/', ({ segments }) => {
    // Missing or unreadable parts become 0, and `parseInt` drops an ending such as `.svg`.
    const [z = 0, x = 0, y = 0] = segments.map((segment) => Math.abs(parseInt(segment, 10)) || 0);
    const zoom = Math.min(z, 20);
    // At zoom 2 there are 4 columns, so 9 becomes 3.
    const inWorld = (place: number) => Math.min(place, 2 ** zoom - 1);
    return new Document(drawTile(zoom, inWorld(x), inWorld(y)), 'image/svg+xml');
  });
}
