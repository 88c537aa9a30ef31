import { ColorFilter, LUMA } from '../display/ColorFilter';
import type { Sprite } from '../display/Sprite';

/** How the colours of a sprite and all in it are changed: grey or not, times a colour, plus a colour. */
export class Tone {
  constructor(
    readonly gray: boolean,
    readonly mul: readonly [number, number, number],
    readonly add: readonly [number, number, number],
  ) {}

  /** First `inner`, then this one. */
  over(inner: Tone | null): Tone {
    if (!inner) return this;
    const { gray, mul, add } = this;
    const m = gray ? same(inner.mul) : inner.mul;
    const a = gray ? same(inner.add) : inner.add;
    return new Tone(
      gray || inner.gray,
      [m[0] * mul[0], m[1] * mul[1], m[2] * mul[2]],
      [a[0] * mul[0] + add[0], a[1] * mul[1] + add[1], a[2] * mul[2] + add[2]],
    );
  }
}

const GRAY = new Tone(true, [1, 1, 1], [0, 0, 0]);

/** The brightness of a colour, as a grey. */
function same([r, g, b]: readonly [number, number, number]): [number, number, number] {
  const light = r * LUMA[0] + g * LUMA[1] + b * LUMA[2];
  return [light, light, light];
}

/** The tone of what lies in a sprite, given that of what lies around it. */
export function toneIn(sprite: Sprite, around: Tone | null): Tone | null {
  let own: Tone | null = sprite.drawsGray ? GRAY : null;
  for (const filter of sprite.filters ?? []) {
    if (filter instanceof ColorFilter) own = new Tone(filter.gray, filter.mul, filter.add).over(own);
  }
  return own && around ? around.over(own) : (own ?? around);
}
