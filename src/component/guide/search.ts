import { Rect } from '@/engine';
import type { Shape } from './Hint';
import type { Sight } from './Sight';
import { overlap } from './signs';

/** What lies so near to a place is known to whoever takes it. */
const NEAR = 20;

/** Where something may begin on one axis, and from where to where it is no way off. */
export type Span = readonly [first: number, last: number, from: number, to: number];

/** Where something of a size may stand, with so much air around it. */
export interface Room {
  readonly size: Shape;
  readonly air: number;
  readonly xs: Span;
  readonly ys: Span;
  readonly step: number;
  /** Never covered. */
  readonly target?: Rect;
  /** What a place costs that is so far off and covers so much: never less if either is more. */
  readonly priceOf: (way: number, loss: number) => number;
}

/** Places from one on, so many steps to the right and down. */
type Part = [x: number, y: number, across: number, down: number];

/**
 * Goes through the places that are cheap enough, near ones first. The room is halved again and again: the way to a part, and
 * what is covered from everywhere in it, may rule out all of it.
 */
export function search(
  { size: { width, height }, air, xs, ys, step, target = new Rect(), priceOf }: Room,
  sight: Sight,
  isCheap: (price: number) => boolean,
  take: (place: Rect, price: number, around: Sight) => void,
): void {
  const look = ([x, y, across, down]: Part, around: Sight): void => {
    const [wide, high] = [across * step, down * step];
    const way = wayTo(xs, x, wide) + wayTo(ys, y, high);
    if (!isCheap(priceOf(way, 0))) return;
    const always = new Rect(x + wide - air, y + high - air, width - wide + 2 * air, height - high + 2 * air);
    const price = priceOf(way, around.lossAt(always));
    if (!isCheap(price) || overlap(always, target, air)) return;
    if (!across && !down) {
      take(new Rect(x, y, width, height), price, around);
      return;
    }
    const near = around.within(new Rect(x - NEAR, y - NEAR, width + wide + 2 * NEAR, height + high + 2 * NEAR));
    const half = Math.max(across, down) >> 1;
    const rest = (half + 1) * step;
    const isFlat = across > down;
    const first: Part = isFlat ? [x, y, half, down] : [x, y, across, half];
    const second: Part = isFlat ? [x + rest, y, across - half - 1, down] : [x, y + rest, across, down - half - 1];
    const isSecondNearer = isFlat ? x + rest <= xs[2] : y + rest <= ys[2];
    for (const part of isSecondNearer ? [second, first] : [first, second]) look(part, near);
  };
  const [across, down] = [Math.floor((xs[1] - xs[0]) / step), Math.floor((ys[1] - ys[0]) / step)];
  if (across >= 0 && down >= 0) look([xs[0], ys[0], across, down], sight);
}

const wayTo = ([, , from, to]: Span, start: number, length: number) => Math.max(start - to, from - start - length, 0);
