/*
 * Returns sixteen SVG documents that loop without a jump, since a seventeenth would equal the
 * first.
 */
import { document, group, ink } from './art';
import { mark } from './brand';

const frames = 16;

/** The frames of the loading picture: the brand's crown hops and lands softly. */
export function loadingFrames(): string[] {
  return Array.from({ length: frames }, (_, i) => {
    const t = i / frames;
    const up = Math.abs(Math.sin(Math.PI * t));
    // On the ground squash is 0.875 and the width grows by about 1.07; from a height of 0.25 the
    // crown keeps its shape.
    const squash = up < 0.25 ? 1 - (0.25 - up) * 0.5 : 1;
    const crown = `<g transform="translate(40.75 ${62 - up * 14}) scale(${1 / Math.sqrt(squash)} ${squash}) translate(0 -20)">${group(0, 0, 0.5, mark(ink.orange, ink.white))}</g>`;
    const shadow = `<ellipse cx="40.75" cy="65" rx="${20 - up * 7}" ry="${2.6 - up}" fill="#F3D3C3"/>`;
    return document({ width: 81.5, height: 70, scale: 2, body: shadow + crown });
  });
}
