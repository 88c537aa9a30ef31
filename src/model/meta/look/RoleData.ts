import { FightConstants } from '@/conf/FightConstants';
import { GameConfig } from '@/conf/GameConfig';
import { RoleTemplate } from '@/conf/look/RoleTemplate';
import { clock } from '@/engine';
import { Flagable } from '@/model/meta/Flagable';
import { Astar } from '@/model/meta/pve/Astar';
import type { BubbleData } from '@/model/meta/pve/BubbleData';
import { covers, findWayTo, type Ground, isCrowded, sidesOf } from '@/model/meta/pve/sides';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { Vector2f } from '@/utils/Vector2f';

type Place = { x: number; y: number };

/** At speed 1 a role needs 4 ms for each pixel. */
const MS_A_PIXEL = 4;
const USUAL_SPEED = 1.2;
/** Whoever follows stops so far from the one in front. */
const FOLLOW_GAP = 100;
/** For a shorter wait he doesn't stop running. */
const WAITS_STANDING_MS = 120;

/** A figure as it stands or walks in a scene. Events: "ROLE_MOVE_START"; "ACTION_NEXT", when its action has played out. */
export class RoleData extends Flagable {
  // The server's own flags, which points have, lie below these.
  /** There, but not seen. */
  static readonly FLAG_HIDDEN = 1 << 21;
  /** Values of `pointType` for what lies in a scene for a while. */
  static readonly TYPE_SHINE = 6;
  static readonly TYPE_MINE = 24;
  static readonly TYPE_RUMOUR = 25;

  id = 0;
  x = 0;
  y = 0;
  /** 1 to 8. */
  dir = 1;
  /** The heading in degrees, clockwise from the right. */
  angle = 0;
  action = 'stand';
  nextAction = '';
  frame = 0;
  scale = 1;

  bodyAssets = 0;
  weaponAssets = 0;

  name = '';
  colorName = '';
  colorNameBorder = '';
  /** The titles worn, by kind; or one picture. */
  title: Record<number, number> | string = {};
  titleColor = 0;
  showNameBg = false;
  bubbleData: BubbleData | null = null;

  /** Where it is. */
  scene: Ground | null = null;
  /** Somebody who plays, too. The player can hide them all. */
  isStranger = false;
  /** What kind of point or person it is; 16 follows the player. */
  pointType = 0;
  /** The chain of those who walk behind each other: who comes next, and whom this one follows. */
  followRole: RoleData | null = null;
  parentRole: RoleData | null = null;
  /** Follows the one in front. Dramas switch it off. */
  checkFollow = true;

  speed = USUAL_SPEED;
  /** Walks as fast as the game runs. */
  speedable = false;
  /** Takes no orders of the player, and nothing happens to it on its way. */
  locked = false;
  /** Until this time of the server no guard chases it. */
  protectTime = 0;

  /** The walk: the place where it came from last, then all that are still to come. Null when it stands. */
  path: Place[] | null = null;
  /** The length of the whole walk, and its begin and end by the game's own clock, which also runs while the app rests. */
  pathLen = 0;
  moveStart = 0;
  moveEnd = 0;
  /** What the walk leads to, and what kind of thing that is. */
  pathTarget = 0;
  pathTargetType = 0;
  /** How high it leaps on the way. */
  jumpHeight = 0;
  /** A drama has sent it. */
  dramaMoving = false;
  /** Comes and goes at once. */
  notFade = false;

  private walked = 0;
  private walkingAction = 'run';
  private afterWalk = 'stand';
  private pausedAt: number | null = null;

  /** Lies in the scene for a while, and can be tapped. The scene brings it and takes it away. */
  get isFind(): boolean {
    return [RoleData.TYPE_SHINE, RoleData.TYPE_MINE, RoleData.TYPE_RUMOUR].includes(this.pointType);
  }

  /** Sizes the figure: some are drawn larger than they are to stand. */
  checkAssetsTemplateScale(scale = 1): void {
    this.scale = scale * (GameConfig.getAssetsTemplate(this.bodyAssets)?.scale ?? 1);
  }

  /** Stands where the other one stands. */
  initPosition({ x, y, dir }: { x: number; y: number; dir: number }): void {
    this.x = x;
    this.y = y;
    this.dir = dir;
  }

  /** Others stop so far from it. */
  getStandDistance(): number {
    return FightConstants.getRole(this.bodyAssets)?.rf ?? 0;
  }

  turnTo(x: number, y: number): boolean {
    const { dir } = this;
    this.dir = RoleTemplate.getDirection(this.x, this.y, x, y);
    return this.dir !== dir;
  }

  /** Sends it along a path, or stops it with null. Gives the path that it walks, or null when it stays where it is. */
  setPath(
    path: readonly Place[] | null,
    nextAction: string | null = null,
    pathTarget = 0,
    pathTargetType = 0,
    walkingAction = 'run',
    jumpHeight = 0,
  ): Place[] | null {
    const way = path?.filter(({ x, y }, i) => i > 0 || x !== this.x || y !== this.y) ?? [];
    const whole = [new Vector2f(this.x, this.y), ...way];
    this.pathLen = Astar.lengthOf(whole);
    this.pathTarget = pathTarget;
    this.pathTargetType = pathTargetType;
    if (!this.pathLen) {
      this.stand(nextAction);
      this.leadFollower();
      return null;
    }
    this.path = whole;
    this.walked = 0;
    this.moveStart = clock.now;
    this.moveEnd = clock.now + this.getWalkTime(this.pathLen);
    if (this.isPaused) this.pausedAt = clock.now;
    this.jumpHeight = jumpHeight;
    this.afterWalk = nextAction || 'stand';
    this.walkingAction = walkingAction;
    this.setAction(walkingAction);
    this.face(whole[0], whole[1]);
    this.event('ROLE_MOVE_START');
    this.leadFollower();
    return this.path;
  }

  /** Stops where it is, unless it is being led: into a scene, or by a drama. False when it walks on. */
  halt(): boolean {
    if (this.locked || this.dramaMoving) return false;
    this.setPath(null);
    return true;
  }

  /** What it needs for so many pixels, in ms. */
  getWalkTime(pixels: number): number {
    const ms = (MS_A_PIXEL * pixels) / this.speed;
    return this.speedable && SpeedUtil.roleSpeedEnable ? SpeedUtil.transformTime(ms) : ms;
  }

  /** Goes to where it has to be by now. False when it didn't move. */
  move(): boolean {
    const { path } = this;
    if (!path || this.isPaused) return false;
    const share = Math.min(1, (clock.now - this.moveStart) / (this.moveEnd - this.moveStart));
    let step = share * this.pathLen - this.walked;
    if (step <= 0 && share < 1) return false;
    // It may have stood on its way.
    if (!this.walked || this.action === 'stand') this.setAction(this.walkingAction);
    this.walked += step;
    while (path.length > 1) {
      const next = path[1];
      const rest = Astar.distance(this.x, this.y, next.x, next.y);
      if (rest > step && share < 1) {
        this.x += ((next.x - this.x) * step) / rest;
        this.y += ((next.y - this.y) * step) / rest;
        return true;
      }
      step -= rest;
      this.x = next.x;
      this.y = next.y;
      path.shift();
      if (path.length > 1) this.face(path[0], path[1]);
    }
    this.stand(this.afterWalk);
    return true;
  }

  /** Stands for so long on its way, and arrives so much later. */
  wait(ms: number): void {
    this.moveStart += ms;
    this.moveEnd += ms;
    this.setAction('stand');
  }

  /** How high it is in its leap. */
  get lift(): number {
    if (!this.path || !this.jumpHeight) return 0;
    const share = this.walked / this.pathLen;
    return 4 * this.jumpHeight * share * (1 - share);
  }

  /** Knows the ground that it walks on. */
  get astar(): Astar | null {
    return this.scene?.map?.astar ?? null;
  }

  get isPaused(): boolean {
    return this.pausedAt !== null;
  }

  /** Stops where it is; `resume` lets it go on. */
  setPause(): void {
    this.pausedAt ??= clock.now;
  }

  resume(): void {
    if (this.pausedAt === null) return;
    const paused = clock.now - this.pausedAt;
    this.moveStart += paused;
    this.moveEnd += paused;
    this.pausedAt = null;
  }

  /** Some figures are faster than others. */
  takeSpeed(): void {
    this.speed = GameConfig.getAssetsTemplate(this.bodyAssets)?.speed || USUAL_SPEED;
  }

  /** Walks at its own speed again, however fast the game runs. */
  removeSpeedStatus(): void {
    this.speedable = false;
  }

  /** Free places beside where it is going, for who follows it: first where he comes from, usually from behind. */
  getSides(from: Place = RoleTemplate.getPointDirectionTo(this.x, this.y, this.dir, -FOLLOW_GAP)): Place[] {
    return this.scene ? sidesOf(this.scene, this.goal, from, FOLLOW_GAP).filter((place) => !this.isInWay(place)) : [];
  }

  /** Walks to where the one in front is going. */
  setFollowPath(front: RoleData): void {
    if (!this.setPath(this.findWayBehind(front)) || !front.path) return;
    // Who stands nearer to the goal lets him pass first.
    const wait = front.moveEnd - this.moveEnd;
    if (wait <= 0) return;
    this.moveStart += wait;
    this.moveEnd += wait;
    if (wait > WAITS_STANDING_MS) this.setAction('stand');
    this.leadFollower();
  }

  /** Where it stands in the end. */
  private get goal(): Place {
    return this.path?.at(-1) ?? this;
  }

  /** Whoever stood there would cover it, or somebody whom it follows. */
  private isInWay(place: Place): boolean {
    return covers(this.goal, place) || !!this.parentRole?.isInWay(place);
  }

  /** It stops on the way of the one in front, or at his side when it would cover somebody there. */
  private findWayBehind(front: RoleData): Place[] | null {
    const { scene, astar } = this;
    const way = astar?.getPath(this, front.goal) ?? null;
    const length = Astar.lengthOf(way);
    const path = Astar.cutPath(way, FOLLOW_GAP) ? way : null;
    const end = path?.at(-1) ?? this;
    if (!scene || !(front.isInWay(end) || isCrowded(scene, end))) return path;
    return findWayTo(front.getSides(this), (place) => astar?.getPath(this, place) ?? null, length) ?? path;
  }

  /** The end of the chain of those who follow. */
  getLastFollower(): RoleData {
    let last: RoleData = this;
    while (last.followRole) last = last.followRole;
    return last;
  }

  setAction(action: string): void {
    if (action === this.action) return;
    this.action = action;
    this.nextAction = '';
    this.frame = 0;
    this.update();
  }

  private leadFollower(): void {
    if (this.followRole?.checkFollow) this.followRole.setFollowPath(this);
  }

  private stand(action: string | null): void {
    const walked = !!this.path;
    this.path = null;
    this.jumpHeight = 0;
    this.nextAction = '';
    if (walked) this.setAction(action || 'stand');
  }

  private face(from: Place, to: Place): void {
    this.angle = RoleTemplate.getAngle(from.x, from.y, to.x, to.y);
    const dir = RoleTemplate.getDirection(from.x, from.y, to.x, to.y);
    if (dir === this.dir) return;
    this.dir = dir;
    this.update();
  }
}
