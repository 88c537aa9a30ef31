import { type Drawing, svg } from './draw';

let native: typeof import('@resvg/resvg-js') | undefined;

/** A native package. It is loaded by its first use, since browsers load this file, too, along with the figures' names. */
function resvg() {
  native ??= process.getBuiltinModule('node:module').createRequire(import.meta.url)('@resvg/resvg-js');
  return native!;
}

/** The part of a picture that shows anything, in whole units. Measured on the shapes, so nothing is drawn for it. */
export function shownArea(drawing: Drawing): { x: number; y: number; width: number; height: number } {
  // Letters have no shape until a font gives them one.
  if (drawing.body.includes('<text')) return { x: 0, y: 0, width: drawing.width, height: drawing.height };
  const box = new (resvg().Resvg)(svg(drawing), { font: { loadSystemFonts: false } }).getBBox();
  if (!box) return { x: 0, y: 0, width: 1, height: 1 };
  const x = Math.max(0, Math.floor(box.x - 1));
  const y = Math.max(0, Math.floor(box.y - 1));
  const right = Math.min(drawing.width, Math.ceil(box.x + box.width + 1));
  const bottom = Math.min(drawing.height, Math.ceil(box.y + box.height + 1));
  return { x, y, width: Math.max(1, right - x), height: Math.max(1, bottom - y) };
}
