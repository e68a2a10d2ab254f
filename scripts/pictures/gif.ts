/** Writes an endless animated GIF with a see-through ground; soft edges are blended with white. */
export function encodeGif(width: number, height: number, frames: Uint8Array[], delay: number): Buffer {
  // One palette serves all frames, so it has to be chosen before any frame is written.
  const palette = choosePalette(frames);
  const out: number[] = [...Buffer.from('GIF89a'), ...word(width), ...word(height), 0xf7, 0, 0];
  // The header byte 0xf7 promises 256 colours, so missing entries are padded with black.
  for (let i = 0; i < 256; i++) out.push(...(palette[i] ?? [0, 0, 0]));
  // The looping extension; a repeat count of 0 means without end.
  out.push(0x21, 0xff, 11, ...Buffer.from('NETSCAPE2.0'), 3, 1, 0, 0, 0);
  const nearest = new Map<number, number>();
  for (const frame of frames) {
    const pixels = colours(frame).map((c) => (c < 0 ? 0 : indexOf(c, palette, nearest)));
    // 0x09 clears the frame before the next one and marks entry 0 as see-through. The format
    // counts hundredths of a second, hence the delay in milliseconds divided by 10.
    out.push(0x21, 0xf9, 4, 0x09, ...word(delay / 10), 0, 0);
    out.push(0x2c, 0, 0, 0, 0, ...word(width), ...word(height), 0, 8);
    const data = compress(pixels);
    // Image data travels in blocks of at most 255 bytes, each led by its length; a zero length
    // ends them.
    for (let at = 0; at < data.length; at += 255) {
      const block = data.slice(at, at + 255);
      out.push(block.length, ...block);
    }
    out.push(0);
  }
  return Buffer.from([...out, 0x3b]);
}

type Colour = [number, number, number];

const word = (n: number) => [n & 255, n >> 8];

/** Each pixel (its colour already multiplied by its alpha) as one number, or -1 where nothing is drawn. */
function colours(rgba: Uint8Array): number[] {
  return Array.from({ length: rgba.length / 4 }, (_, i) => {
    const [r = 0, g = 0, b = 0, a = 0] = rgba.subarray(i * 4, i * 4 + 4);
    if (a < 24) return -1;
    // The colour is already multiplied by alpha, so adding 255 - a lays it over white. Dropping
    // the low two bits merges near-equal shades: c 64 with a 128 gives 191, stored as 188.
    const over = (c: number) => Math.min(255, c + 255 - a) & 0xfc;
    return (over(r) << 16) | (over(g) << 8) | over(b);
  });
}

/** Entry 0 is the see-through one; the rest are the most frequent colours. */
function choosePalette(frames: Uint8Array[]): Colour[] {
  const counts = new Map<number, number>();
  for (const c of frames.flatMap(colours)) if (c >= 0) counts.set(c, (counts.get(c) ?? 0) + 1);
  const frequent = [...counts].sort((a, b) => b[1] - a[1]).slice(0, 255);
  return [[0, 0, 0], ...frequent.map(([c]): Colour => [c >> 16, (c >> 8) & 255, c & 255])];
}

function indexOf(c: number, palette: Colour[], known: Map<number, number>): number {
  const found = known.get(c);
  if (found !== undefined) return found;
  let best = 1;
  let least = Infinity;
  palette.forEach(([r, g, b], i) => {
    const far = (r - (c >> 16)) ** 2 + (g - ((c >> 8) & 255)) ** 2 + (b - (c & 255)) ** 2;
    // Entry 0 is skipped, or a dark drawn pixel could turn see-through.
    if (i > 0 && far < least) [best, least] = [i, far];
  });
  known.set(c, best);
  return best;
}

/** The format's LZW, 8 bits a pixel. */
function compress(pixels: number[]): number[] {
  const clear = 256;
  const out: number[] = [];
  let [bits, held, size] = [0, 0, 9];
  const emit = (code: number) => {
    bits |= code << held;
    for (held += size; held >= 8; held -= 8, bits >>>= 8) out.push(bits & 255);
  };
  let table = new Map<number, number>();
  let next = 258;
  emit(clear);
  let run = pixels[0] ?? 0;
  for (const pixel of pixels.slice(1)) {
    const key = (run << 8) | pixel;
    const code = table.get(key);
    if (code !== undefined) {
      run = code;
      continue;
    }
    emit(run);
    if (next < 4096) {
      // The width grows just before the code that needs it is stored: at 512, codes go from 9 to
      // 10 bits.
      if (next === 1 << size) size++;
      table.set(key, next++);
    } else {
      // Codes may not pass 12 bits, so a full table is dropped. The clear code still goes out at
      // the old width; only then does the size return to 9.
      emit(clear);
      [table, next, size] = [new Map(), 258, 9];
    }
    run = pixel;
  }
  emit(run);
  emit(257);
  if (held > 0) out.push(bits & 255);
  return out;
}
