/*
 * Supplies building blocks that take a size, a colour or words and return finished pictures:
 * headers, tickets, discs, medals and payment results. They work out their geometry from the
 * arguments or nest a shared scene, so callers can add their own body on top.
 */
import { circle, line, rect, shape } from '../../operator/pictures/shapes';
import { badge, ink, paint, text, type Picture } from './art';
import { scene } from './scenes';

/** A wide header with soft waves, for figures in white. */
export function header(width: number, height: number, gradient: string): Picture {
  // Here top is a fraction of the height. With 0.72 and a height of 100 the curve starts at 72 on
  // the left, ends at 60 on the right and is filled down to the bottom.
  const wave = (top: number, opacity: number) =>
    shape(
      `M0 ${height * top}C${width * 0.25} ${height * (top - 0.2)} ${width * 0.45} ${height * (top + 0.25)} ${width} ${height * (top - 0.12)}V${height}H0Z`,
      ink.white,
      `opacity="${opacity}"`,
    );
  return {
    width,
    height,
    body:
      rect(0, 0, width, height, paint(gradient)) +
      circle(width * 0.9, height * 0.12, height * 0.36, ink.white, 'opacity=".1"') +
      circle(width * 0.08, height * 0.9, height * 0.28, ink.white, 'opacity=".08"') +
      wave(0.72, 0.08) +
      wave(0.86, 0.1),
  };
}

/** A ticket with a notch at each side of its tear line, `tear` points from the left. */
export function ticket(width: number, height: number, tear: number, fill: string, body = ''): Picture {
  const r = 7;
  // Clockwise from the top left, with the notch arcs turning inward. Corners take 8 and a notch 7,
  // so the tear must keep at least 15 from either end or the outline folds over itself.
  const d = `M8 0H${tear - r}A${r} ${r} 0 0 0 ${tear + r} 0H${width - 8}Q${width} 0 ${width} 8V${height - 8}Q${width} ${height} ${width - 8} ${height}H${tear + r}A${r} ${r} 0 0 0 ${tear - r} ${height}H8Q0 ${height} 0 ${height - 8}V8Q0 0 8 0Z`;
  // Stops 6 short of each notch.
  const tearLine = line(`M${tear} ${r + 6}V${height - r - 6}`, ink.white, 1.2, 'stroke-dasharray="3 4" opacity=".8"');
  return { width, height, body: shape(d, fill) + body + tearLine };
}

export const round = (size: number, body: string, fill: string): Picture => ({
  width: size,
  height: size,
  body: circle(size / 2, size / 2, size / 2, fill) + body,
});

/** A result card over a dark backdrop: what happened above, room for a message below. */
export function result(good: boolean): Picture {
  const drawn = scene(good ? 'done' : 'failed', 264, 130, 0.72);
  // Words start below the scene, which ends at 138. Failure has one line only, leaving more room
  // for the message.
  const words = good
    ? text(132, 168, '支付成功', 22, ink.orange) + text(132, 200, '感谢您的支持', 13, ink.grey)
    : text(132, 148, '支付未完成', 20, ink.red);
  return {
    width: 264,
    height: 240,
    body: rect(0, 0, 264, 240, ink.white, 16) + `<g transform="translate(0 8)">${drawn.body}</g>${words}`,
  };
}

export const sex = (name: string, gradient: string) => badge(name, 14, gradient);

/**
 * The ring's outer edge lies at 0.43 of the size, inside the disc's 0.5: for 50 that is 21.5
 * against 25.
 */
export const medal = (words: string, size: number): Picture =>
  round(
    size,
    circle(size / 2, size / 2, size * 0.4, 'none', `stroke="${ink.white}" stroke-width="${size * 0.06}"`) +
      text(size / 2, size / 2, words, size * 0.52, ink.white),
    paint('goldDeep'),
  );
