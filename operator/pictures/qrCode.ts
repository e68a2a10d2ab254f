import { toQR } from 'toqr';

/** Black squares on white, with the quiet edge that scanners want; a phone can read it. */
export function qrCode(text: string, place = ''): string {
  const squares = toQR(text || 'quilo');
  const side = Math.sqrt(squares.length);
  const dark = [...squares].flatMap((on, index) => (on ? `M${index % side} ${Math.floor(index / side)}h1v1h-1z` : []));
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" ${place || 'width="400" height="400"'} viewBox="-2 -2 ${side + 4} ${side + 4}" shape-rendering="crispEdges">` +
    `<rect x="-2" y="-2" width="${side + 4}" height="${side + 4}" fill="#fff"/><path d="${dark.join('')}" fill="#222"/></svg>`
  );
}
