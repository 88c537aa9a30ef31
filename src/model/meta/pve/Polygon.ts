import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { Vector2f } from '@/model/meta/Vector2f';
import type { MapTemplate } from './MapTemplate';

/** How far a place may lie outside and still count as in: places on an edge belong to both sides. */
const RIM = 0.01;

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
    const onEdges = points.map((a, i) => nearestOn(a, points[(i + 1) % points.length], x, y));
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

function nearestOn(a: Vector2f, b: Vector2f, x: number, y: number): Vector2f {
  const [dx, dy] = [b.x - a.x, b.y - a.y];
  const share = ((x - a.x) * dx + (y - a.y) * dy) / (dx * dx + dy * dy || 1);
  const t = Math.max(0, Math.min(1, share));
  return new Vector2f(a.x + dx * t, a.y + dy * t);
}
