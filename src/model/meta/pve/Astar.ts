import type { Line2D } from '@/utils/Line2D';
import { Vector2f } from '@/utils/Vector2f';
import type { Polygon } from './Polygon';

/** Where the way so far enters an area, and how. */
interface Step {
  polygon: Polygon;
  x: number;
  y: number;
  /** What has been walked until here, and that with what is left at least. */
  walked: number;
  total: number;
  before: Step | null;
  door: { left: Vector2f; right: Vector2f } | null;
  done: boolean;
}

/** Finds the way over ground that is laid out in convex areas. */
export class Astar {
  /** Bit 1: the last `getPathUpTo` has ended before closed ground. */
  static readonly FLAG_BARRED = 1;

  lastFlags = 0;
  /** The area that was closed. */
  lastDisablePolyIndex = -1;

  /** `blocked`: areas that nobody crosses for now, since a box stands there or a bridge is up. */
  constructor(
    private readonly polygons: readonly Polygon[],
    private readonly blocked: ReadonlySet<Polygon>,
  ) {}

  /**
   * The places to walk to one after the other, the first one included. Null when no way leads there.
   * `ontoBlocked`: the way may end in an area that is blocked.
   */
  getPath(from: { x: number; y: number }, to: { x: number; y: number }, ontoBlocked = false): Vector2f[] | null {
    const target = this.polygonAt(to);
    const start = this.polygonAt(from) ?? this.nearestPolygon(from);
    if (!target || !start || (this.blocked.has(target) && !ontoBlocked && target !== start)) return null;
    // Whoever has come off the ground first steps back onto it.
    const foot = start.getNearest(from.x, from.y);
    const last = this.search(start, foot, target, to);
    return last && walkOf(from, pullTight(foot, last, to));
  }

  /** As `getPath`; but where closed ground bars the only way, it leads up to that, and `lastFlags` tells so. */
  getPathUpTo(from: { x: number; y: number }, to: { x: number; y: number }): Vector2f[] | null {
    this.lastFlags = 0;
    this.lastDisablePolyIndex = -1;
    const free = this.getPath(from, to);
    const target = this.polygonAt(to);
    const start = this.polygonAt(from) ?? this.nearestPolygon(from);
    if (free || !target || !start) return free;
    const foot = start.getNearest(from.x, from.y);
    let barred: Step | null = null;
    for (let step = this.search(start, foot, target, to, true); step?.before; step = step.before) {
      if (this.blocked.has(step.polygon)) barred = step;
    }
    if (!barred?.before) return null;
    this.lastFlags = Astar.FLAG_BARRED;
    this.lastDisablePolyIndex = barred.polygon.index;
    return walkOf(from, pullTight(foot, barred.before, barred));
  }

  /** How long the way is; infinite when there is none. */
  getLength(from: { x: number; y: number }, to: { x: number; y: number }): number {
    return Astar.lengthOf(this.getPath(from, to));
  }

  polygonAt(place: { x: number; y: number }): Polygon | null {
    return this.polygons.find((polygon) => polygon.isIn(place)) ?? null;
  }

  nearestPolygon({ x, y }: { x: number; y: number }): Polygon | null {
    return nearestOf(this.polygons, x, y)?.shape ?? null;
  }

  static distance(x1: number, y1: number, x2: number, y2: number): number {
    // `Math.hypot` takes ten times as long, and a way over a large map measures thousands.
    return Math.sqrt((x2 - x1) ** 2 + (y2 - y1) ** 2);
  }

  static lengthOf(path: readonly { x: number; y: number }[] | null): number {
    if (!path) return Number.POSITIVE_INFINITY;
    let length = 0;
    for (let i = 1; i < path.length; i++) length += Astar.distance(path[i - 1].x, path[i - 1].y, path[i].x, path[i].y);
    return length;
  }

  /** The place on any of these edges that lies nearest. Null without edges. */
  static nearestLinePointToPoint(x: number, y: number, edges: readonly Line2D[]): Vector2f | null {
    return nearestOf(edges, x, y)?.place ?? null;
  }

  /** The place so far from the second one on the line from the first through it; a negative distance lies beyond. */
  static getDistancePointOnSegment(px: number, py: number, x: number, y: number, distance: number): Vector2f {
    const share = distance / (Astar.distance(px, py, x, y) || 1);
    return new Vector2f(x + (px - x) * share, y + (py - y) * share);
  }

  /** Takes so much off the end of a path. False when nothing is left to walk. */
  static cutPath(path: { x: number; y: number }[] | null, distance: number): boolean {
    if (!path || Astar.lengthOf(path) <= distance) return false;
    Astar.keep(path, Astar.lengthOf(path) - distance);
    return path.length > 1;
  }

  /** Keeps so much of the beginning of a path. */
  static cutPathFromBegin(path: { x: number; y: number }[], distance: number): void {
    if (Astar.lengthOf(path) > distance) Astar.keep(path, distance);
  }

  private static keep(path: { x: number; y: number }[], distance: number): void {
    for (let i = 1; i < path.length; i++) {
      const [a, b] = [path[i - 1], path[i]];
      const leg = Astar.distance(a.x, a.y, b.x, b.y);
      if (leg < distance) {
        distance -= leg;
        continue;
      }
      const share = leg ? distance / leg : 0;
      path.splice(i, path.length, new Vector2f(a.x + (b.x - a.x) * share, a.y + (b.y - a.y) * share));
      return;
    }
  }

  /** Goes from area to area, first where the way promises to be short. */
  private search(
    start: Polygon,
    from: Vector2f,
    target: Polygon,
    to: { x: number; y: number },
    throughBlocked = false,
  ): Step | null {
    const rest = Astar.distance(from.x, from.y, to.x, to.y);
    const first = {
      polygon: start,
      x: from.x,
      y: from.y,
      walked: 0,
      total: rest,
      before: null,
      door: null,
      done: false,
    };
    const steps = new Map<Polygon, Step>([[start, first]]);
    const open: Step[] = [first];
    for (let step = takeShortest(open); step; step = takeShortest(open)) {
      if (step.done) continue;
      step.done = true;
      if (step.polygon === target) return step;
      for (const { to: next, left, right } of step.polygon.doors) {
        const known = steps.get(next);
        if (known?.done || (this.blocked.has(next) && next !== target && !throughBlocked)) continue;
        const { x, y } = crossing(left, right, step, to);
        const walked = step.walked + Astar.distance(step.x, step.y, x, y);
        const total = walked + Astar.distance(x, y, to.x, to.y);
        if (known && known.total <= total) continue;
        const found = { polygon: next, x, y, walked, total, before: step, door: { left, right }, done: false };
        steps.set(next, found);
        open.push(found);
      }
    }
    return null;
  }
}

/** The shape that comes nearest to a place, and where it does. */
function nearestOf<T extends { getNearest(x: number, y: number): Vector2f }>(
  shapes: readonly T[],
  x: number,
  y: number,
) {
  let best: { shape: T; place: Vector2f } | null = null;
  let shortest = Number.POSITIVE_INFINITY;
  for (const shape of shapes) {
    const place = shape.getNearest(x, y);
    const distance = Astar.distance(x, y, place.x, place.y);
    if (distance >= shortest) continue;
    best = { shape, place };
    shortest = distance;
  }
  return best;
}

/** From where the walker stands, without places that he has reached already. */
function walkOf(from: { x: number; y: number }, way: Vector2f[]): Vector2f[] {
  const path = [new Vector2f(from.x, from.y), ...way];
  return path.filter((p, i) => i === 0 || Astar.distance(path[i - 1].x, path[i - 1].y, p.x, p.y) > 0.01);
}

function takeShortest(open: Step[]): Step | undefined {
  if (!open.length) return undefined;
  let best = 0;
  for (let i = 1; i < open.length; i++) if (open[i].total < open[best].total) best = i;
  const [step] = open.splice(best, 1, open[open.length - 1]);
  open.pop();
  return step;
}

/** Where the shortest way from one place to the other goes through a door. Both may lie on the same side of it. */
function crossing(left: Vector2f, right: Vector2f, from: { x: number; y: number }, to: { x: number; y: number }) {
  const [dx, dy] = [right.x - left.x, right.y - left.y];
  const side = (p: { x: number; y: number }) => Math.abs(dx * (p.y - left.y) - dy * (p.x - left.x));
  const along = (p: { x: number; y: number }) => dx * (p.x - left.x) + dy * (p.y - left.y);
  const [a, b] = [side(from), side(to)];
  const share = a + b ? a / (a + b) : 0.5;
  const t = (along(from) + (along(to) - along(from)) * share) / (dx * dx + dy * dy || 1);
  const inside = Math.max(0, Math.min(1, t));
  return { x: left.x + dx * inside, y: left.y + dy * inside };
}

/** Pulls a string through all doors from the place to the target: it bends only round corners. */
function pullTight(from: Vector2f, last: Step, to: { x: number; y: number }): Vector2f[] {
  const end = new Vector2f(to.x, to.y);
  const doors = [{ left: end, right: end }];
  for (let step: Step | null = last; step?.door; step = step.before) doors.unshift(step.door);

  const path = [from];
  let apex = from;
  let left = from;
  let right = from;
  let [leftDoor, rightDoor] = [-1, -1];
  for (let i = 0; i < doors.length; i++) {
    const door = doors[i];
    if (turnsRight(apex, right, door.right) <= 0) {
      if (same(apex, right) || turnsRight(apex, left, door.right) > 0) {
        right = door.right;
        rightDoor = i;
      } else {
        path.push(left);
        apex = right = left;
        i = rightDoor = leftDoor;
        continue;
      }
    }
    if (turnsRight(apex, left, door.left) >= 0) {
      if (same(apex, left) || turnsRight(apex, right, door.left) < 0) {
        left = door.left;
        leftDoor = i;
      } else {
        path.push(right);
        apex = left = right;
        i = leftDoor = rightDoor;
      }
    }
  }
  path.push(end);
  return path;
}

/** Above 0: seen from `apex`, b lies to the right of a. */
const turnsRight = (apex: Vector2f, a: Vector2f, b: Vector2f) =>
  (a.x - apex.x) * (b.y - apex.y) - (a.y - apex.y) * (b.x - apex.x);

const same = (a: Vector2f, b: Vector2f) => Math.abs(a.x - b.x) < 0.01 && Math.abs(a.y - b.y) < 0.01;
