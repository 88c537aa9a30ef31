import { Astar } from './Astar';
import type { MapTemplate } from './MapTemplate';

type Place = { x: number; y: number };
type Way = Place[];

/** Somewhere to stand, and who stands there. */
export interface Ground {
  readonly map: MapTemplate | null;
  readonly pointList: readonly (Place & { readonly available?: boolean })[];
  /** Those who walk make way by themselves. */
  readonly playerList?: readonly (Place & { readonly isFind: boolean })[];
}

/** Nearer to each other, the one in front hides the other, or has his own name over the other's face. */
const [WIDTH, HEIGHT] = [70, 110];
/** Others may be a little nearer: he would find no place among them. */
const AMONG = 60;
const DETOUR = 200;
/** Straight before somebody, so much lower. */
const BEFORE = 130;
/**
 * Aside and down, as shares of the distance: right beside somebody, or a little lower or higher where there is no ground. All are
 * equally far from him, since a drama may begin only so near to him.
 */
const SIDES = [
  [1, 0],
  [0.8, 0.6],
  [0.8, -0.6],
];

export const covers = (one: Place, other: Place, width = WIDTH): boolean =>
  Math.abs(one.x - other.x) < width && Math.abs(one.y - other.y) < HEIGHT;

/** Whether somebody of a scene would cover who stands there, or be covered. */
export const isCrowded = ({ pointList, playerList = [] }: Ground, place: Place): boolean =>
  pointList.some((point) => point.available !== false && covers(point, place, AMONG)) ||
  playerList.some((role) => role.isFind && covers(role, place, AMONG));

/** Free places so far from somebody: at his side, first where `from` is, or else straight behind or before him. */
export function sidesOf(ground: Ground, { x, y }: Place, from: Place, gap: number): Place[] {
  const near = from.x < x ? -gap : gap;
  const beside = [near, -near].flatMap((side) =>
    SIDES.map(([aside, down]) => ({ x: x + side * aside, y: y + gap * down })),
  );
  const places = [...beside, { x, y: y - BEFORE }, { x, y: y + BEFORE }];
  return places.filter((place) => ground.map?.findPoint(place) && !isCrowded(ground, place));
}

/** The way to the first of these places that isn't much further than the straight one: behind a wall or a counter he would be far away. */
export function findWayTo(places: readonly Place[], wayTo: (place: Place) => Way | null, straight: number): Way | null {
  for (const place of places) {
    const way = wayTo(place);
    if (Astar.lengthOf(way) < straight + DETOUR) return way;
  }
  return null;
}
