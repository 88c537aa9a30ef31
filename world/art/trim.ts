import { createRequire } from 'node:module';
import { type Drawing, svg } from './draw';

/** A native package: bundlers that load this file for tests must leave it alone. */
const { Resvg } = createRequire(import.meta.url)('@resvg/resvg-js') as typeof import('@resvg/resvg-js');

/** The part of a picture that shows anything, in whole units. Measured on the shapes, so nothing is drawn for it. */
export function shownArea(drawing: Drawing): { x: number; y: number; width: number; height: number } {
  // Letters have no shape until a font gives them one.
  if (drawing.body.includes('<text')) return { x: 0, y: 0, width: drawing.width, height: drawing.height };
  const box = new Resvg(svg(drawing), { font: { loadSystemFonts: false } }).getBBox();
  if (!box) return { x: 0, y: 0, width: 1, height: 1 };
  const x = Math.max(0, Math.floor(box.x - 1));
  const y = Math.max(0, Math.floor(box.y - 1));
  const right = Math.min(drawing.width, Math.ceil(box.x + box.width + 1));
  const bottom = Math.min(drawing.height, Math.ceil(box.y + box.height + 1));
  return { x, y, width: Math.max(1, right - x), height: Math.max(1, bottom - y) };
}
