const known = new Map<string, number>();

/** Reads "#rrggbb" or "#rgb" into a number with red in the lowest byte, as the graphics card takes it. */
export function parseColor(color: string): number {
  let value = known.get(color);
  if (value === undefined) {
    const long = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
    const rgb = /^#[0-9a-f]{6}$/i.test(long) ? Number.parseInt(long.slice(1), 16) : Number.NaN;
    if (Number.isNaN(rgb)) throw new Error(`"${color}" is no colour`);
    value = ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16);
    known.set(color, value);
  }
  return value;
}
