import { chance, clock } from '@/engine';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { DateUtil } from '@/utils/DateUtil';

/** Slower than the player, who may run away. */
const PATROL_SPEED = 0.5;
const CHASE_SPEED = 1;

/** It sees the player from so near, and loses him so far off or when it is led too far away from its place. */
const SIGHT = 240;
const OUT_OF_SIGHT = 380;
const LEASH = 460;
/** Close enough to fight. */
const REACH = 70;

const PATROL_RADIUS = 130;
const REST_MS = 2600;
/** The player moves on while it runs after him. */
const AIM_MS = 240;

/** How a guard spends its time: it walks about its place, and goes after the player when he comes near. */
export class GuardWalk {
  /** It leaves the player alone until he has been out of its sight. */
  spares = false;
  private readyAt = 0;

  constructor(private readonly point: PvePoint) {}

  /** One tick. True when it has caught the player. */
  step(hero: RoleData): boolean {
    const { point } = this;
    if (!point.available || point.lockMove || point.isPaused) return false;
    const distance = Astar.distance(point.x, point.y, hero.x, hero.y);
    if (distance > OUT_OF_SIGHT) this.spares = false;
    const isSafe = this.spares || hero.locked || hero.isPaused || hero.protectTime > DateUtil.now();
    if (point.isFollow) return this.chase(hero, isSafe, distance);
    if (!isSafe && distance < SIGHT && clock.now >= this.readyAt && this.reaches(hero)) {
      point.isFollow = true;
      return this.chase(hero, isSafe, distance);
    }
    if (!point.path && clock.now >= this.readyAt) this.patrol();
    return false;
  }

  /** Lets the player go, and walks home. */
  stopFollow(): void {
    const { point } = this;
    const { x, y } = point.getTemplate();
    point.isFollow = false;
    this.rest();
    this.walk(x, y, PATROL_SPEED);
  }

  private chase(hero: RoleData, isSafe: boolean, distance: number): boolean {
    const { point } = this;
    const { x, y } = point.getTemplate();
    if (isSafe || distance > OUT_OF_SIGHT || Astar.distance(x, y, hero.x, hero.y) > LEASH) {
      this.stopFollow();
      return false;
    }
    if (distance <= REACH) {
      point.setPath(null);
      point.isFollow = false;
      this.rest();
      return true;
    }
    if (clock.now >= this.readyAt || !point.path) {
      this.readyAt = clock.now + AIM_MS;
      if (!this.walk(hero.x, hero.y, CHASE_SPEED)) this.stopFollow();
    }
    return false;
  }

  private patrol(): void {
    const { point } = this;
    const { x, y } = point.getTemplate();
    const angle = chance() * 2 * Math.PI;
    const radius = (0.4 + 0.6 * chance()) * PATROL_RADIUS;
    this.walk(x + Math.cos(angle) * radius, y + Math.sin(angle) * radius, PATROL_SPEED);
    this.readyAt = point.moveEnd + REST_MS * (0.5 + chance());
  }

  private rest(): void {
    this.readyAt = clock.now + REST_MS;
  }

  /** It doesn't run round a lake to get at someone on the other side. */
  private reaches(hero: RoleData): boolean {
    return (this.point.astar?.getLength(this.point, hero) ?? Number.POSITIVE_INFINITY) < OUT_OF_SIGHT;
  }

  private walk(x: number, y: number, speed: number): boolean {
    const { point } = this;
    const path = point.astar?.getPath(point, { x, y }) ?? null;
    point.speed = speed;
    return !!path && !!point.setPath(path);
  }
}
