import type { RoleView } from '@/component';
import { Rect } from '@/engine';

/** A name under somebody's feet is never under those who stand before him. */
const PLACES = ['head', 'higher', 'feet'] as const;
const HALF_BODY = 40;
const HALF_HEAD = 32;
/** The head is so much of a body. */
const HEAD = 0.42;

type Standing = Pick<RoleView, 'x' | 'y' | 'layer' | 'body' | 'roleData' | 'getNameBox' | 'placeName'>;

/** No name lies on a face or on another name: it makes way for those that come before it in the list. */
export function arrangeNames(figures: readonly Standing[]): void {
  const names: Rect[] = [];
  for (const figure of figures) {
    const boxAt = (place: (typeof PLACES)[number]) => {
      const { x, y, width, height } = figure.getNameBox(place);
      return new Rect(figure.x + x, figure.y + y, width, height);
    };
    const isFree = (place: (typeof PLACES)[number]) => {
      const box = boxAt(place);
      const isHidden = (other: Standing) => place === 'feet' && isBefore(other, figure) && meet(bodyOf(other), box);
      const covers = (other: Standing) => isBefore(figure, other) && meet(headOf(other), box);
      return !names.some((name) => meet(name, box)) && !figures.some((other) => isHidden(other) || covers(other));
    };
    const place = PLACES.find(isFree);
    figure.placeName(place ?? 'nowhere');
    if (place) names.push(boxAt(place));
  }
}

/** It is drawn later. */
const isBefore = (one: Standing, other: Standing) =>
  one.layer > other.layer || (one.layer === other.layer && one.y > other.y);

const meet = (one: Rect, other: Rect) => !one.intersection(other).isEmpty;

const headOf = (figure: Standing) => partOf(figure, HALF_HEAD, HEAD);
const bodyOf = (figure: Standing) => partOf(figure, HALF_BODY, 1);

/** Of a body, from the top. */
function partOf({ x, y, body, roleData }: Standing, half: number, share: number): Rect {
  const scale = roleData?.scale ?? 1;
  const height = (body?.rh ?? 0) * scale;
  return new Rect(x - half * scale, y - height, 2 * half * scale, height * share);
}
