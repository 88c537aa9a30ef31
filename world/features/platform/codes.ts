import { zlibSync } from 'fflate';
import { random } from '../../art/draw';

/** Squares a side, with a light rim. It looks like a code, and holds nothing. */
export const CODE_SIDE = 35;
const RIM = 3;
const EYE = 7;

/** Which squares are dark, row by row. */
export function codeSquares(seed: string): boolean[][] {
  const r = random(`code${seed}`);
  const far = CODE_SIDE - RIM - 4;
  const eyes = [
    [RIM + 3, RIM + 3],
    [far, RIM + 3],
    [RIM + 3, far],
  ];
  const isDark = (x: number, y: number) => {
    if (Math.min(x, y) < RIM || Math.max(x, y) >= CODE_SIDE - RIM) return false;
    const ring = Math.min(...eyes.map(([ex, ey]) => Math.max(Math.abs(x - ex), Math.abs(y - ey))));
    return ring <= EYE / 2 + 1 ? ring !== 2 && ring !== 4 : r() < 0.5;
  };
  return Array.from({ length: CODE_SIDE }, (_, y) => Array.from({ length: CODE_SIDE }, (_, x) => isDark(x, y)));
}

const bytesOf = (word: number) => [24, 16, 8, 0].map((shift) => (word >>> shift) & 255);

function chunk(name: string, data: Iterable<number>): number[] {
  const body = [...[...name].map((letter) => letter.charCodeAt(0)), ...data];
  let crc = -1;
  for (const byte of body) {
    crc ^= byte;
    for (let bit = 0; bit < 8; bit++) crc = (crc >>> 1) ^ (crc & 1 ? 0xedb88320 : 0);
  }
  return [...bytesOf(body.length - 4), ...body, ...bytesOf(~crc)];
}

/** As the data address of a PNG of one bit a pixel, in which a square is one byte wide. */
export function codeAddress(seed: string): string {
  const lines = codeSquares(seed).flatMap((row) => Array(8).fill([0, ...row.map((isDark) => (isDark ? 0 : 255))]));
  const side = bytesOf(8 * CODE_SIDE);
  const file = [
    ...[137, 80, 78, 71, 13, 10, 26, 10],
    ...chunk('IHDR', [...side, ...side, 1, 0, 0, 0, 0]),
    ...chunk('IDAT', zlibSync(Uint8Array.from(lines.flat()))),
    ...chunk('IEND', []),
  ];
  return `data:image/png;base64,${btoa(String.fromCharCode(...file))}`;
}
