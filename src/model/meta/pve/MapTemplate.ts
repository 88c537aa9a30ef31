import { RoleTemplate } from '@/conf/look/RoleTemplate';
import type { MapFile } from '@/conf/MapFile';
import { chance } from '@/engine';
import { Vector2f } from '@/utils/Vector2f';
import { Astar } from './Astar';
import { type Door, Polygon, stretchOn } from './Polygon';

/** Areas whose edges are no further apart may touch. */
const JOINT = 0.5;
/** Nobody squeezes through less. */
const NARROWEST = 4;
/** Steps in which a straight line over the ground is tried. */
const STEP = 10;
const TRIES = 12;
const STRAIGHT_ON = 240;

/** The ground of a scene: how large it is, how its picture is cut, and where one can walk. Lengths are pixels of the map. */
export class MapTemplate {
  width = 0;
  height = 0;
  /** How many pictures lie below and beside each other, and their size. */
  row = 0;
  column = 0;
  cellWidth = 0;
  cellHeight = 0;
  cells = 0;
  /** The size of the thumbnail, as a share of the map's. */
  thumbScale = 0;
  polygons: Polygon[] = [];
  /** Where someone who walks about by himself likes to go. */
  wayPointList: Vector2f[] = [];

  private readonly blocked = new Set<Polygon>();
  astar = new Astar([], this.blocked);

  /** `id` names the folder of its pictures. */
  constructor(readonly id = '') {}

  setData(file: MapFile): this {
    const { width, height, cellWidth, cellHeight, cells, thumbScale, polygons, wayPoints = [] } = file;
    Object.assign(this, { width, height, cellWidth, cellHeight, cells, thumbScale });
    this.column = Math.ceil(width / cellWidth);
    this.row = Math.ceil(height / cellHeight);
    this.polygons = polygons.map((corners, i) => new Polygon(i, placesOf(corners)));
    this.wayPointList = placesOf(wayPoints);
    openDoors(this.polygons);
    this.astar = new Astar(this.polygons, this.blocked);
    return this;
  }

  /** The places to walk to one after the other, the first one included. Null when no way leads there. */
  findPath(x1: number, y1: number, x2: number, y2: number, ontoBlocked = false): Vector2f[] | null {
    return this.astar.getPath({ x: x1, y: y1 }, { x: x2, y: y2 }, ontoBlocked);
  }

  /** Straight on in a direction until the ground ends; a negative distance leads backwards. */
  findPathDirectionTo(x: number, y: number, dir: number, distance: number): Vector2f[] | null {
    const end = RoleTemplate.getPointDirectionTo(x, y, dir, distance);
    return this.findStraight(x, y, end.x, end.y);
  }

  getPolygonByPos(x: number, y: number): Polygon | null {
    return this.astar.polygonAt({ x, y });
  }

  /** Somebody can stand there. */
  findPoint(place: { x: number; y: number }): boolean {
    const polygon = this.astar.polygonAt(place);
    return !!polygon && !this.isBlocked(polygon);
  }

  /** The nearest place where somebody can stand. */
  findNear(x: number, y: number): Vector2f {
    return this.astar.nearestPolygon({ x, y })?.getNearest(x, y) ?? new Vector2f(x, y);
  }

  /** A turn for someone who walks about: so far from here, and not back to where he comes from. Null when he is stuck. */
  findNextPoint(x: number, y: number, fromX: number, fromY: number, distance: number): Vector2f | null {
    const back = RoleTemplate.getDirection(x, y, fromX, fromY);
    for (let i = 0; i < TRIES; i++) {
      const dir = 1 + Math.floor(chance() * 8);
      const next = RoleTemplate.getPointDirectionTo(x, y, dir, distance);
      if (dir !== back && this.findPoint(next)) return next;
    }
    return null;
  }

  /** On in the same direction, as far as the ground goes. */
  goStraight(x: number, y: number, fromX: number, fromY: number): Vector2f | null {
    const share = STRAIGHT_ON / (Astar.distance(x, y, fromX, fromY) || 1);
    return this.findStraight(x, y, x + (x - fromX) * share, y + (y - fromY) * share)?.at(-1) ?? null;
  }

  /** Areas that nobody crosses for now. */
  get closed(): ReadonlySet<Polygon> {
    return this.blocked;
  }

  isBlocked(polygon: Polygon): boolean {
    return this.blocked.has(polygon);
  }

  /** Closes these areas, and opens all others. */
  block(polygons: Iterable<Polygon>): void {
    this.blocked.clear();
    for (const polygon of polygons) this.blocked.add(polygon);
  }

  private findStraight(x1: number, y1: number, x2: number, y2: number): Vector2f[] | null {
    const steps = Math.ceil(Astar.distance(x1, y1, x2, y2) / STEP);
    let end: Vector2f | null = null;
    for (let i = 1; i <= steps; i++) {
      const next = new Vector2f(x1 + ((x2 - x1) * i) / steps, y1 + ((y2 - y1) * i) / steps);
      if (!this.findPoint(next)) break;
      end = next;
    }
    return end && [new Vector2f(x1, y1), end];
  }
}

function placesOf(numbers: readonly number[]): Vector2f[] {
  return Array.from({ length: numbers.length / 2 }, (_, i) => new Vector2f(numbers[i * 2], numbers[i * 2 + 1]));
}

/** Finds where areas lie side by side, and lets people through. */
function openDoors(polygons: readonly Polygon[]): void {
  const boxes = polygons.map(({ points }) => {
    const [xs, ys] = [points.map((p) => p.x), points.map((p) => p.y)];
    return [Math.min(...xs) - JOINT, Math.min(...ys) - JOINT, Math.max(...xs) + JOINT, Math.max(...ys) + JOINT];
  });
  polygons.forEach((a, i) => {
    const [left, top, right, bottom] = boxes[i];
    for (let k = i + 1; k < polygons.length; k++) {
      const other = boxes[k];
      if (other[0] > right || other[2] < left || other[1] > bottom || other[3] < top) continue;
      const door = sharedEdge(a, polygons[k]);
      if (!door) continue;
      a.doors.push({ to: polygons[k], ...door });
      polygons[k].doors.push({ to: a, left: door.right, right: door.left });
    }
  });
}

/** The widest stretch on which an edge of one lies on an edge of the other. */
function sharedEdge(a: Polygon, b: Polygon): Omit<Door, 'to'> | null {
  let widest = NARROWEST;
  let door: Omit<Door, 'to'> | null = null;
  a.points.forEach((from, i) => {
    const to = a.points[(i + 1) % a.points.length];
    b.points.forEach((start, k) => {
      const [first, last] = stretchOn(from, to, start, b.points[(k + 1) % b.points.length]) ?? [0, 0];
      if (last - first <= widest) return;
      widest = last - first;
      const length = Astar.distance(from.x, from.y, to.x, to.y);
      const [dx, dy] = [(to.x - from.x) / length, (to.y - from.y) / length];
      const at = (t: number) => new Vector2f(from.x + dx * t, from.y + dy * t);
      door = { left: at(first), right: at(last) };
    });
  });
  return door;
}
