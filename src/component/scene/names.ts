import type { NamePlace, RoleView } from '@/component/role/RoleView';
import { Rect } from '@/engine';

const PLACES = ['head', 'higher', 'feet'] as const;
const HALF_BODY = 40;
const HALF_HEAD = 32;
/** The head is so much of a body. */
const HEAD = 0.42;

interface Person {
  figure: RoleView;
  head: Rect;
  /** From the head to the feet, without the arms. */
  trunk: Rect;
  body: Rect;
}

/**
 * No name lies on a face or on another name: it makes way for those that come before it in the list. Where there is a choice, it
 * doesn't cross a robe either.
 */
export function arrangeNames(figures: readonly RoleView[]): void {
  const people = figures.map((figure) => ({
    figure,
    head: partOf(figure, HALF_HEAD, HEAD),
    trunk: partOf(figure, HALF_HEAD, 1),
    body: partOf(figure, HALF_BODY, 1),
  }));
  const names: Rect[] = [];
  for (const { figure } of people) {
    const isFree = (part: 'head' | 'trunk') => (place: NamePlace) => {
      const box = boxOf(figure, place);
      return box.isEmpty || !(names.some((name) => meet(name, box)) || people.some(isInWay(figure, box, place, part)));
    };
    // Nobody gives up his title for a robe: it shows over the head alone.
    const place = (!figure.hasTitle && PLACES.find(isFree('trunk'))) || PLACES.find(isFree('head'));
    figure.placeName(place ?? 'nowhere');
    if (place) names.push(boxOf(figure, place));
  }
}

/** A name lies on those behind; below somebody's feet, those before him would hide it. */
const isInWay =
  (figure: RoleView, box: Rect, place: NamePlace, part: 'head' | 'trunk') =>
  ({ figure: other, body, [part]: covered }: Person): boolean =>
    isBefore(figure, other) ? meet(covered, box) : place === 'feet' && isBefore(other, figure) && meet(body, box);

/** It is drawn later. */
const isBefore = (one: RoleView, other: RoleView) =>
  one.layer > other.layer || (one.layer === other.layer && one.y > other.y);

const meet = (one: Rect, other: Rect) =>
  Math.min(one.right, other.right) > Math.max(one.x, other.x) &&
  Math.min(one.bottom, other.bottom) > Math.max(one.y, other.y);

function boxOf(figure: RoleView, place: NamePlace): Rect {
  const box = figure.getNameBox(place);
  return box.setTo(figure.x + box.x, figure.y + box.y, box.width, box.height);
}

/** Of a body, from the top. */
function partOf({ x, y, body, roleData }: RoleView, half: number, share: number): Rect {
  const scale = roleData?.scale ?? 1;
  const height = (body?.rh ?? 0) * scale;
  return new Rect(x - half * scale, y - height, 2 * half * scale, height * share);
}
