import { type Callback, clock, Ease, loader, Panel, type Point, runCallback, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { Fog } from './Fog';
import type { MapGround } from './MapGround';

/** The fog closes in this often, which is often enough for someone who walks. */
const FOG_MS = 50;
const FOG_RIM = 160;
/** A little lower than the middle: more is seen of where the figure looks. */
export const EYE = 0.56;
/** Where the ground goes on below a map, nobody who is looked at comes nearer to the foot of the stage before it ends, too. */
const LOWEST = 460;

/** What a map is painted with. It asks for its pictures when they come into sight. */
export interface Ground extends Sprite {
  setMap(map: MapTemplate | null): void;
  show(left: number, top: number, right: number, bottom: number): void;
}

/**
 * The window on a map: its ground, the layers on it, the fog, and what part of it all is seen. "CAMERA_MOVE" tells how far
 * the map has moved on the screen.
 */
export class SceneCamera<G extends Ground = MapGround> extends Panel {
  /** As large as the map. Everything in the scene lies here. */
  readonly contentLayer = this.addChild(new Sprite());
  /** Whoever shows something else there may hide it. */
  readonly fogLayer = new Sprite();

  enableFog = false;

  private map: MapTemplate | null = null;
  private fog: Fog | null = null;
  private fogAt = 0;
  private easing: Tween | null = null;
  private afterEasing: Callback = null;
  /** Where it looks. */
  private eye = { x: 0, y: 0 };

  constructor(readonly ground: G) {
    super();
    this.contentLayer.addChild(ground);
    this.contentLayer.mouseEnabled = true;
    // It follows the role; some scenes let the player move it by hand.
    this.hScrollBarSkin = this.vScrollBarSkin = '';
    for (const bar of [this.hScrollBar!, this.vScrollBar!]) {
      bar.touchScrollEnable = bar.mouseWheelEnable = false;
      bar.elasticDistance = 0;
      bar.on('change', this, this.lookAround);
      bar.on('start', this, this.endEasing);
    }
    this.frameLoop(1, this, this.fadeFog);
  }

  /** The player moves the map with his finger. Taps on the ground then send nobody anywhere. */
  get draggable(): boolean {
    return this.hScrollBar!.touchScrollEnable;
  }

  set draggable(on: boolean) {
    this.hScrollBar!.touchScrollEnable = this.vScrollBar!.touchScrollEnable = on;
  }

  setMap(map: MapTemplate | null): void {
    this.stopEasing();
    this.map = map;
    this.clearFog();
    this.ground.setMap(map);
    this.contentLayer.size(this.ground.width, this.ground.height);
    this.refresh();
  }

  /** Looks at a place of the map at once, as far as the map's edges allow. */
  moveToCenter(x: number, y: number): void {
    this.stopEasing();
    this.look(x, y);
  }

  /** Moves over there. The handler runs when it has arrived or the player's finger has taken over; at once for 0 ms. */
  easeToCenter(x: number, y: number, handler: Callback = null, ms = 0, delay = 0): void {
    this.stopEasing();
    if (ms <= 0) {
      this.look(x, y);
      runCallback(handler);
      return;
    }
    this.afterEasing = handler;
    const { eye } = this;
    const [wait, time] = [delay, ms].map((duration) => SpeedUtil.transformTime(duration));
    this.easing = Tween.to(eye, { x, y }, time, Ease.sineInOut, () => this.endEasing(), wait);
    this.easing.update = () => (this.destroyed ? this.stopEasing() : this.look(eye.x, eye.y));
  }

  /** Loads and shows the ground that is in sight. */
  checkCells(): void {
    const { hScrollBar, vScrollBar, width, height } = this;
    const [left, top] = [hScrollBar!.value, vScrollBar!.value];
    this.ground.show(left, top, left + width, top + height);
  }

  /** Whether there is ground at a place of the stage. */
  hasGround(place: Point): boolean {
    return !!this.map?.findPoint(this.contentLayer.globalToLocal(place, true));
  }

  /** Lets the fog give way to whoever stands there. */
  checkFog(x: number, y: number): void {
    const { fog } = this;
    if (!fog || clock.now - this.fogAt < FOG_MS) return;
    this.fogAt = clock.now;
    fog.checkFogGrid(x, y, clock.now);
    this.renderFog();
  }

  /** Covers the map, but for what lies around the role. */
  raiseFog(x: number, y: number): void {
    if (!this.map || !this.enableFog || this.fog) return;
    for (const picture of Fog.pictures) AssetsUtil.mapPool.putItem(picture, this);
    loader.load(Fog.pictures, () => !this.destroyed && this.renderFog(true), null, 'image', 0);
    this.contentLayer.addChild(this.fogLayer);
    this.fog = new Fog(this.fogLayer, this.ground.width, this.ground.height);
    // What he sees when he arrives doesn't have to clear first.
    this.fog.checkFogGrid(x, y, 1);
    this.renderFog(true);
  }

  clearFog(): void {
    this.fog = null;
    this.fogLayer.removeSelf().graphics.clear();
  }

  /** Clears the fog around some places, bit by bit or at once. */
  removeFog(places: readonly { x: number; y: number }[], handler: Callback = null, immediate = false): void {
    const { fog } = this;
    if (!fog || !places.length || immediate) {
      fog?.checkFogGridList(places, clock.now, fog.radius);
      this.renderFog(true);
      runCallback(handler);
      return;
    }
    let radius = 0;
    const widen = () => {
      radius += fog.size;
      fog.checkFogGridList(places, clock.now, Math.min(radius, fog.radius));
      this.renderFog(true);
      if (radius < fog.radius) return;
      this.clearTimer(this, widen);
      runCallback(handler);
    };
    this.timerLoop(FOG_MS, this, widen);
  }

  override changeSize(): void {
    super.changeSize();
    this.refresh();
    this.look(this.eye.x, this.eye.y);
  }

  override destroy(destroyChildren?: boolean): void {
    this.stopEasing();
    super.destroy(destroyChildren);
  }

  private look(x: number, y: number): void {
    this.eye.x = x;
    this.eye.y = y;
    const [across, down] = [this.hScrollBar!, this.vScrollBar!];
    const [left, top] = [across.value, down.value];
    const { width, height } = this;
    const edge = (this.map?.height ?? 0) - height;
    this.scrollTo(x - width / 2, Math.min(y - height * EYE, Math.max(edge, y - height + LOWEST)));
    if (left !== across.value || top !== down.value) this.event('CAMERA_MOVE', [left - across.value, top - down.value]);
  }

  private lookAround(): void {
    const [across, down] = [this.hScrollBar!, this.vScrollBar!];
    if (across.isMoving || down.isMoving) {
      Object.assign(this.eye, { x: across.value + this.width / 2, y: down.value + this.height * EYE });
    }
    this.checkCells();
    this.renderFog();
  }

  private fadeFog(): void {
    if (this.fog?.isFading(clock.now)) this.renderFog();
  }

  private endEasing(): void {
    const { afterEasing } = this;
    this.easing?.clear();
    this.easing = this.afterEasing = null;
    runCallback(afterEasing);
  }

  private stopEasing(): void {
    if (this.draggable) for (const bar of [this.hScrollBar!, this.vScrollBar!]) bar.stopScroll();
    this.easing?.clear();
    this.easing = this.afterEasing = null;
  }

  private renderFog(force = false): void {
    const { fog, width, height } = this;
    if (!fog) return;
    const columnsOf = (from: number, length: number) => [
      Math.floor((from - FOG_RIM) / fog.size),
      Math.ceil((from + length + FOG_RIM) / fog.size),
    ];
    const [left, right] = columnsOf(this.hScrollBar!.value, width);
    const [top, bottom] = columnsOf(this.vScrollBar!.value, height);
    fog.render(left, top, right, bottom, clock.now, force);
  }
}
