import { EffectView, type RoleView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AirwarEffectTemplate } from '@/conf/festival/AirwarEffectTemplate';
import { Sprite, TICK_MS } from '@/engine';
import { AirWarEnemyView } from './AirWarEnemyView';

/** The patterns in which bullets fly, by the types of their effects. */
export const ROW = 1;
export const FAN = 2;
export const TWINE = 3;
export const SEEK = 4;
export const AIM = 5;
export const BEAM = 6;
export const RING = 7;

/** So far outside of the stage a bullet has left it. */
const ROOM = 80;
/** A beam hurts so many frames before and after its brightest one. */
const KEY_FRAMES = 2;
const DEGREE = Math.PI / 180;

type Place = { x: number; y: number };

/** Finds the nearest one against whom the bullet is fired. */
export type FindTarget = (att: AirWarAttView) => Place | null;

/** A bullet of either side. It is used again and again: `begin` makes it another one. */
export class AirWarAttView extends Sprite {
  /** Who has fired it. */
  role!: RoleView;
  effectTemplate!: AirwarEffectTemplate;
  /** When its volley was due, by the time of the flight. */
  createTime = 0;
  /** Its place in the volley. */
  order = 0;
  /** It leaves so long after its volley. */
  launchDelay = 0;
  /** Below 0 until it has left. */
  launchTime = -1;
  launchX = 0;
  launchY = 0;
  /** The height at which the hero fires. */
  roleOffsetY = 0;
  /** Whom a beam has hurt already. */
  readonly struck = new Set<RoleView>();

  private readonly effectView = this.addChild(EffectView.create());
  private params: number[] = [];
  private callback: ((att: AirWarAttView) => void) | null = null;
  private findTarget: FindTarget = () => null;
  private movedTime = 0;
  private shownTick = -1;

  get isOfEnemy(): boolean {
    return this.role instanceof AirWarEnemyView;
  }

  /** Enemies fire down. */
  private get forward(): number {
    return this.isOfEnemy ? 1 : -1;
  }

  begin(role: RoleView, effectTemplate: AirwarEffectTemplate, createTime: number, order: number): void {
    Object.assign(this, { role, effectTemplate, createTime, order, launchDelay: 0, launchTime: -1, shownTick: -1 });
    this.params = effectTemplate.getParams();
    this.struck.clear();
    this.roleOffsetY = this.isOfEnemy ? 0 : (role.body?.ry ?? 0) * (role.roleData?.scale ?? 1);
    this.rotation = 0;
    this.visible = false;
    const scale = effectTemplate.scale > 0 ? effectTemplate.scale : 1;
    this.scale(scale, -scale * this.forward);
  }

  /** `removed` hears that it has ended. */
  setCallback(removed: (att: AirWarAttView) => void, findTarget: FindTarget): void {
    this.callback = removed;
    this.findTarget = findTarget;
  }

  /** It leaves its owner at this time. */
  onLaunch(time: number): void {
    const { effectTemplate, role, order, roleOffsetY, forward } = this;
    const { type, att, speed } = effectTemplate;
    const [count, gap] = this.params;
    // A ring is spread by something unseen that flies on from its owner.
    const ahead = type === RING ? ((time - this.createTime) / speed) * forward : 0;
    this.launchX = role.x + (type === ROW ? (order - (count - 1) / 2) * gap : 0);
    this.launchY = role.y + roleOffsetY + ahead;
    this.launchTime = this.movedTime = time;
    this.pos(this.launchX, this.launchY);
    this.visible = true;
    this.effectView.setData(att, false, type !== BEAM);
    if (type === AIM) this.aim((order - (count - 1) / 2) * gap);
    if (type === SEEK) this.rotation = (order - (count - 1) / 2) * gap;
  }

  checkMove(gameTime: number): void {
    if (this.launchTime < 0) {
      const time = this.createTime + this.launchDelay;
      if (gameTime < time) return;
      if (this.role.destroyed) {
        this.callback?.(this);
        return;
      }
      this.onLaunch(time);
    }
    this.fly(gameTime);
    this.play(gameTime);
    if (this.isOver()) this.callback?.(this);
  }

  /** Whether it may hurt just now. */
  checkCrash(): boolean {
    if (this.launchTime < 0) return false;
    const { effect, frameCount } = this.effectView;
    return this.effectTemplate.type !== BEAM || Math.abs(frameCount / effect!.speed - effect!.key) <= KEY_FRAMES;
  }

  /** Whether it touches a circle. A beam is a band that begins at its owner. */
  touches(x: number, y: number, reach: number): boolean {
    const { type, attArea } = this.effectTemplate;
    const [width = 0, length = 0] = attArea;
    const room = reach + width / 2;
    const [dx, dy] = [x - this.x, y - this.y];
    if (type !== BEAM) return dx * dx + dy * dy < room * room;
    return Math.abs(dx) < room && dy * this.forward > 0 && dy * this.forward < length;
  }

  private fly(gameTime: number): void {
    const { effectTemplate, launchX, launchY, forward, order } = this;
    const way = (gameTime - this.launchTime) / effectTemplate.speed;
    switch (effectTemplate.type) {
      case SEEK:
        this.seek(gameTime);
        break;
      case BEAM:
        if (!this.role.destroyed) this.pos(this.role.x, this.role.y + this.roleOffsetY);
        break;
      case TWINE: {
        const [, width, length] = this.params;
        const angle = (way / length) * 2 * Math.PI;
        const side = order % 2 ? -1 : 1;
        this.pos(launchX + Math.sin(angle) * width * side, launchY + way * forward);
        break;
      }
      default:
        this.pos(
          launchX - Math.sin(this.rotation * DEGREE) * way * forward,
          launchY + Math.cos(this.rotation * DEGREE) * way * forward,
        );
    }
  }

  /** Turns towards its target for a while, but only so fast that one can escape it. */
  private seek(gameTime: number): void {
    const { effectTemplate, forward } = this;
    const [, , , turn, lasts] = this.params;
    const passed = gameTime - this.movedTime;
    this.movedTime = gameTime;
    const target = gameTime - this.launchTime < lasts ? this.findTarget(this) : null;
    if (target) {
      const most = (turn * passed) / 1000;
      const off = ((this.angleTo(target) - this.rotation + 540) % 360) - 180;
      this.rotation += Math.max(-most, Math.min(most, off));
    }
    const way = passed / effectTemplate.speed;
    this.x -= Math.sin(this.rotation * DEGREE) * way * forward;
    this.y += Math.cos(this.rotation * DEGREE) * way * forward;
  }

  private aim(spread: number): void {
    const target = this.findTarget(this);
    this.rotation = (target ? this.angleTo(target) : 0) + spread;
  }

  /** The rotation with which it flies there. */
  private angleTo({ x, y }: Place): number {
    const { forward } = this;
    return Math.atan2((this.x - x) * forward, (y - this.y) * forward) / DEGREE;
  }

  /** Its picture follows the time of the flight, and rests with it. */
  private play(gameTime: number): void {
    const { effect } = this.effectView;
    if (!effect) return;
    const tick = Math.floor((gameTime - this.launchTime) / TICK_MS);
    if (tick === this.shownTick) return;
    this.shownTick = tick;
    const length = effect.total * effect.speed;
    this.effectView.frameCount = this.effectTemplate.type === BEAM ? tick : tick % length;
  }

  private isOver(): boolean {
    const { x, y, effectTemplate, effectView } = this;
    const { width, height } = ClientConfig;
    if (effectTemplate.type === BEAM) {
      const { total, speed } = effectView.effect!;
      return this.role.destroyed || effectView.frameCount >= total * speed;
    }
    return x < -ROOM || x > width + ROOM || y < -ROOM || y > height + ROOM;
  }
}
