import { Document } from '../kernel/replies';
import type { Operator } from '../operator';
import { drawTile } from './tile';

export function mapEndpoints(op: Operator): void {
  op.onPage('GET', '/web/tiles/', ({ segments }) => {
    const [z = 0, x = 0, y = 0] = segments.map((segment) => parseInt(segment, 10) || 0);
    return new Document(drawTile(Math.min(z, 20), x, y), 'image/svg+xml');
  });
}
