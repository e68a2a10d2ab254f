/** How many streets lie side by side around the whole world, from avenues to alleys. */
const streets = [
  { count: 2 ** 12, width: 7, color: '#FFE3A8' },
  { count: 2 ** 14, width: 5, color: '#FFFFFF' },
  { count: 2 ** 16, width: 3, color: '#FFFFFF' },
];
const blocks = 2 ** 14;
const size = 256;

/** The same number for the same place, whichever tile it is drawn on. */
function chance(a: number, b: number): number {
  const value = Math.sin(a * 12.9898 + b * 78.233) * 43758.5453;
  return value - Math.floor(value);
}

function ground(a: number, b: number): string | undefined {
  const value = chance(a, b);
  return value < 0.07 ? '#CFE8C3' : value < 0.1 ? '#BBDDF2' : undefined;
}

/** A square of an invented town, which fits its neighbours at every scale. */
export function drawTile(z: number, x: number, y: number): string {
  const world = size * 2 ** z;
  const shapes: string[] = [];

  const block = world / blocks;
  for (let column = Math.floor((x * size) / block); block >= 8 && column * block < (x + 1) * size; column++) {
    for (let row = Math.floor((y * size) / block); row * block < (y + 1) * size; row++) {
      const color = ground(column, row);
      const place = `x="${column * block - x * size}" y="${row * block - y * size}"`;
      if (color) shapes.push(`<rect ${place} width="${block}" height="${block}" fill="${color}"/>`);
    }
  }
  for (const { count, width, color } of [...streets].reverse()) {
    const gap = world / count;
    if (gap < 20) continue;
    for (const [axis, start] of [
      ['x', x * size],
      ['y', y * size],
    ] as const) {
      for (let line = Math.floor(start / gap); line * gap <= start + size + width; line++) {
        const at = line * gap - start;
        const path = axis === 'x' ? `M${at} 0V${size}` : `M0 ${at}H${size}`;
        shapes.push(`<path d="${path}" stroke="${color}" stroke-width="${width}"/>`);
      }
    }
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}"><rect width="100%" height="100%" fill="#F0EDE5"/>${shapes.join('')}</svg>`;
}
