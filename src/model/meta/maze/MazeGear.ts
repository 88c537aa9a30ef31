import { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import { Polygon } from '@/model/meta/pve/Polygon';
import { DateUtil } from '@/utils/DateUtil';
import { Line2D } from '@/utils/Line2D';
import { Vector2f } from '@/utils/Vector2f';
import type { MazeData } from './MazeData';

type Place = { x: number; y: number };

/** Half the length of the platform, and half the width of the lane in which it runs. */
const [HALF, SIDE] = [76, 80];
/** Who waits for it stands so far from where it lies. */
const WAITS = 132;

export interface GearRecord {
  index: number;
  start: Place;
  end: Place;
  bodyAssets: number;
}

/** A platform that floats between two landings and carries the hero over the gap. */
export class MazeGear extends RoleData {
  index = 0;
  /** Where it lies at both ends of its way, and where one waits for it there. */
  readonly start: Vector2f;
  readonly end: Vector2f;
  readonly startExit: Vector2f;
  readonly endExit: Vector2f;
  /** The ground that it covers when it lies there, and the lines beyond which nobody gets on foot. */
  readonly area: Polygon;
  readonly toArea: Polygon;
  readonly cutLine: Line2D;
  readonly toCutLine: Line2D;
  /** The ground between both landings. */
  readonly lane: number[];

  /** Steps of a ride that are still to come; each ends when nobody moves any more. */
  #ride: (() => void)[] = [];
  #rider: RoleData | null = null;

  constructor({ start, end, ...record }: GearRecord) {
    super();
    const length = Astar.distance(start.x, start.y, end.x, end.y);
    const [ux, uy] = [(end.x - start.x) / length, (end.y - start.y) / length];
    /** So far along the way from a place, and so far to the right of it. */
    const off = ({ x, y }: Place, along: number, aside = 0) =>
      new Vector2f(x + ux * along - uy * aside, y + uy * along + ux * aside);
    const box = (from: Vector2f, to: Vector2f) => [
      off(from, 0, -SIDE),
      off(to, 0, -SIDE),
      off(to, 0, SIDE),
      off(from, 0, SIDE),
    ];
    const across = (place: Vector2f) => new Line2D(off(place, 0, -SIDE), off(place, 0, SIDE));
    this.start = off(start, 0);
    this.end = off(end, 0);
    this.startExit = off(start, -WAITS);
    this.endExit = off(end, WAITS);
    this.area = new Polygon(0, box(off(start, -HALF), off(start, HALF)));
    this.toArea = new Polygon(0, box(off(end, -HALF), off(end, HALF)));
    this.cutLine = across(off(start, HALF));
    this.toCutLine = across(off(end, -HALF));
    this.lane = box(off(start, -HALF), off(end, HALF)).flatMap(({ x, y }) => [x, y]);
    Object.assign(this, record, { x: start.x, y: start.y, name: '' });
  }

  /** Takes somebody over to the other side. It comes to his first. */
  trigger(role: RoleData, mazeData: MazeData): void {
    if (this.#rider) return;
    const isAtStart =
      Astar.distance(role.x, role.y, this.start.x, this.start.y) <=
      Astar.distance(role.x, role.y, this.end.x, this.end.y);
    const [near, far, exit] = isAtStart ? [this.start, this.end, this.endExit] : [this.end, this.start, this.startExit];
    this.#rider = role;
    this.speed = role.speed;
    this.speedable = role.speedable;
    const way = Astar.distance(this.x, this.y, near.x, near.y) + Astar.distance(near.x, near.y, exit.x, exit.y) + WAITS;
    // Nobody attacks him on his way.
    role.protectTime = Math.max(role.protectTime, DateUtil.now() + role.getWalkTime(way));
    this.#ride = [
      () => this.setPath([near], null, 0, 0, 'stand'),
      () => role.setPath([near]),
      () => {
        this.setPath([far], null, 0, 0, 'stand');
        role.setPath([far], null, 0, 0, 'stand');
      },
      () => role.setPath([exit]),
      () => this.land(mazeData),
    ];
    mazeData.event('RIDE_START');
    this.step();
  }

  /** A tick: the next step of the ride begins when the one before has ended. */
  step(): void {
    while (this.#rider && !this.path && !this.#rider.path) this.#ride.shift()!();
  }

  /** Lies at its start again, with nobody on it. */
  reset(): void {
    this.#ride = [];
    this.#rider = null;
    this.setPath(null);
    Object.assign(this, { x: this.start.x, y: this.start.y });
  }

  private land(mazeData: MazeData): void {
    this.#rider = null;
    mazeData.event('RIDE_END');
  }
}
