/**
 * Computes MD5 in plain arithmetic. The text is packed into blocks of sixteen words, and mix folds
 * them one after another into a state of four. This table holds four rotation widths for each of
 * the four rounds.
 */
const shifts = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];

/** The 32-bit word sums of the digest wrap around, hence `| 0` throughout. */
function mix(state: number[], block: Uint32Array, sines: Uint32Array): number[] {
  let [a, b, c, d] = state as [number, number, number, number];
  for (let i = 0; i < 64; i++) {
    const round = i >> 4;
    const f = [(b & c) | (~b & d), (d & b) | (~d & c), b ^ c ^ d, c ^ (b | ~d)][round]!;
    const word = [i, 5 * i + 1, 3 * i + 5, 7 * i][round]! % 16;
    const sum = (a + f + sines[i]! + block[word]!) | 0;
    const shift = shifts[round * 4 + (i % 4)]!;
    [a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0];
  }
  return [a, b, c, d].map((value, i) => (value + state[i]!) | 0);
}

/** The MD5 digest of an ASCII text, as lowercase hex: the signature that the servers ask for. */
export function md5(text: string): string {
  const sines = Uint32Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32));
  // Room for the text, the closing bit and the length: 55 characters fit one block, 56 need a
  // second.
  const words = new Uint32Array(((text.length + 8) >> 6) * 16 + 16);
  // Lowest byte first; a code above 255 would spill into its neighbours.
  for (let i = 0; i < text.length; i++) words[i >> 2]! |= text.charCodeAt(i) << ((i % 4) * 8);
  words[text.length >> 2]! |= 0x80 << ((text.length % 4) * 8);
  words[words.length - 2] = text.length * 8;

  let state = [0x67452301, 0xefcdab89 | 0, 0x98badcfe | 0, 0x10325476];
  for (let i = 0; i < words.length; i += 16) state = mix(state, words.subarray(i, i + 16), sines);
  // On a little-endian device this yields the byte order MD5 prints.
  const bytes = new Uint8Array(Int32Array.from(state).buffer);
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
}
