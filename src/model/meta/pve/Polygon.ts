import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { Line2D } from '@/utils/Line2D';
import { Vector2f } from '@/utils/Vector2f';
import type { MapTemplate } from './MapTemplate';

/** How far a place may lie outside and still count as in: places on an edge belong to both sides. */
const RIM = 0.01;
/** Two edges that lie so near to each other are one. */
const JOINT = 0.5;

/** The part of an edge that two areas share, as the walker sees it who comes out of the first: left and right. */
export interface Door {
  to: Polygon;
  left: Vector2f;
  right: Vector2f;
}

/** A convex piece of ground: whoever stands in it can go straight to any place of it. */
export class Polygon {
  readonly doors: Door[] = [];

  /** Clockwise, as seen on the screen. */
  constructor(
    readonly index: number,
    readonly points: readonly Vector2f[],
  ) {}

  /** Where these areas, taken together, end. */
  static getPeripheralEdgeList(polygons: readonly Polygon[]): Line2D[] {
    return polygons.flatMap((own) =>
      own.points.flatMap((from, i) => {
        const to = own.points[(i + 1) % own.points.length];
        const shared = polygons
          .flatMap((other) => (other === own ? [] : other.points.map((start, k) => ({ other, start, k }))))
          .flatMap(({ other, start, k }) => [stretchOn(from, to, start, other.points[(k + 1) % other.points.length])])
          .filter((stretch) => !!stretch)
          .sort(([a], [b]) => a - b);
        return stretchesLeft(from, to, shared);
      }),
    );
  }

  isIn({ x, y }: { x: number; y: number }): boolean {
    const { points } = this;
    for (let i = 0, a = points.at(-1)!; i < points.length; a = points[i++]) {
      const b = points[i];
      const side = (b.x - a.x) * (y - a.y) - (b.y - a.y) * (x - a.x);
      if (side < -RIM * (Math.abs(b.x - a.x) + Math.abs(b.y - a.y))) return false;
    }
    return true;
  }

  getConvexCenter(): Vector2f {
    const { points } = this;
    const sum = (axis: 'x' | 'y') => points.reduce((total, point) => total + point[axis], 0);
    return new Vector2f(sum('x') / points.length, sum('y') / points.length);
  }

  /** The place in it that lies nearest. */
  getNearest(x: number, y: number): Vector2f {
    if (this.isIn({ x, y })) return new Vector2f(x, y);
    const { points } = this;
    const onEdges = points.map((a, i) => Line2D.CACHE2.init(a, points[(i + 1) % points.length]).getNearest(x, y));
    return onEdges.reduce((best, p) => (Math.hypot(p.x - x, p.y - y) < Math.hypot(best.x - x, best.y - y) ? p : best));
  }

  /** The neighbour on that side. Null where the ground ends or something stands. */
  getAdjacentPolygonByDir(dir: number, map: MapTemplate): Polygon | null {
    const from = this.getConvexCenter();
    const door = this.doors.find(({ to: other }) => {
      const to = other.getConvexCenter();
      return !map.isBlocked(other) && RoleTemplate.getDirection(from.x, from.y, to.x, to.y) === dir;
    });
    return door?.to ?? null;
  }
}

/** The stretch of the first edge that lies on the second, which runs the opposite way: how far from its start. */
export function stretchOn(from: Vector2f, to: Vector2f, start: Vector2f, end: Vector2f): [number, number] | null {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  const [dx, dy] = [(to.x - from.x) / length, (to.y - from.y) / length];
  const off = (p: Vector2f) => Math.abs(dx * (p.y - from.y) - dy * (p.x - from.x));
  const along = (p: Vector2f) => dx * (p.x - from.x) + dy * (p.y - from.y);
  if (off(start) > JOINT || off(end) > JOINT) return null;
  const stretch: [number, number] = [Math.max(0, along(end)), Math.min(length, along(start))];
  return stretch[1] > stretch[0] ? stretch : null;
}

/** What is left of an edge without some stretches of it, which come in their order. */
function stretchesLeft(from: Vector2f, to: Vector2f, taken: readonly [number, number][]): Line2D[] {
  const length = Math.hypot(to.x - from.x, to.y - from.y);
  const at = (t: number) => ({
    x: from.x + ((to.x - from.x) * t) / length,
    y: from.y + ((to.y - from.y) * t) / length,
  });
  const left: Line2D[] = [];
  let begin = 0;
  for (const [first, last] of [...taken, [length, length]]) {
    if (first - begin > JOINT) left.push(new Line2D(at(begin), at(first)));
    begin = Math.max(begin, last);
  }
  return left;
}
