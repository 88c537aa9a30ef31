import { skinUrl } from '@/component/layout/skins';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import type { ItemBurst, SparkBurst } from '@/core/ui';
import { type Callback, chance, Ease, Image, Point, runCallback, Sprite, Stage, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { UIUtil } from '@/media/UIUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { runSafely } from '../dialog/runSafely';
import { showEffect } from './effects';
import type { IItemFlyPositionView } from './IItemFlyPositionView';
import { later } from './later';

type Place = { x: number; y: number };

/** More of them are no more splendid, only slower. */
const MOST = 150;
const SPARK = { x: 28, y: 28 };
const OWN_SIZE = { x: -1, y: -1 };
/** Sparks of a trail, and the time between two of them. */
const TRAIL = 12;
const TRAIL_STEP_MS = 16;
const FLY_MS = 480;
const GROW_MS = 300;

/** How pictures burst out of a point, wait, and fly away one after the other. Times in ms. */
interface Burst {
  width: number;
  height: number;
  burstMs: number;
  flyMs: number;
  delay: number;
  step: number;
}
const STILL: Burst = { width: 0, height: 0, burstMs: 0, flyMs: FLY_MS, delay: 0, step: 0 };

const isTarget = (view: unknown): view is IItemFlyPositionView =>
  typeof (view as IItemFlyPositionView | null)?.getFlyEndPosition === 'function';

/** Where new items of a kind are shown: on the given view, else on the topmost screen that shows them. */
function endOf(itemId: number, target?: unknown): Place {
  const screens = Facade.getMediators().map(({ viewComponent }) => viewComponent);
  for (const view of [target, ...screens.reverse()]) {
    const place = isTarget(view) ? view.getFlyEndPosition(itemId) : null;
    if (place) return place;
  }
  return { x: ClientConfig.width / 2, y: 0 };
}

/** Lets pictures fly between two points of the stage. The callback runs when the last one is there. */
function launch(
  urls: string[],
  from: Place,
  to: Place,
  size: Place,
  parent: Sprite | null,
  burst: Burst,
  end: Callback,
) {
  const layer = parent ?? GameApp.getInstance().messageLayer;
  const start = layer.globalToLocal(new Point(from.x, from.y));
  const goal = layer.globalToLocal(new Point(to.x, to.y));
  const [burstMs, flyMs, delay, step] = [burst.burstMs, burst.flyMs, burst.delay, burst.step].map((ms) =>
    SpeedUtil.transformTime(ms),
  ) as [number, number, number, number];
  const flying = urls.map((url, i) => {
    const picture = layer.addChild(new Image(url));
    picture.mouseEnabled = false;
    if (size.x > 0) picture.size(size.x, size.y);
    picture.anchorX = picture.anchorY = 0.5;
    picture.pos(start.x, start.y);
    const x = start.x + (chance() - 0.5) * burst.width;
    const y = start.y + (chance() - 0.5) * burst.height;
    if (burstMs) Tween.to(picture, { x, y }, burstMs, Ease.sineOut);
    const wait = burstMs + delay + i * step;
    Tween.to(picture, { x: goal.x }, flyMs, Ease.sineInOut, null, wait);
    Tween.to(picture, { y: goal.y }, flyMs, Ease.sineIn, () => picture.destroy(), wait);
    return picture;
  });
  later(burstMs + delay + flyMs + Math.max(0, urls.length - 1) * step, end);
  return flying;
}

/** Flies a picture to another point of the stage. −1: in its own size. */
export function fly(from: Place, to: Place, url: string, size: number, end?: Callback) {
  let isStopped = false;
  const arrive = () => {
    if (!isStopped) runSafely(end);
  };
  const [picture] = launch([url], from, to, { x: size, y: size }, null, STILL, arrive);
  return {
    /** Takes the picture off. Nothing arrives any more. */
    clean(): void {
      isStopped = true;
      picture!.destroy();
    },
  };
}

/** Flies an item to where the player keeps it. */
export function flyItem(from: Place, itemId: number, w: number, h: number, end?: Callback, target?: unknown): void {
  launch([AssetsUtil.getItemUrl(itemId)], from, endOf(itemId, target), { x: w, y: h }, null, STILL, end);
}

/** Sparks burst out of a point, by default the middle of the stage, and fly to another one. */
export function showFlyEffect(
  from: Place | null,
  to: Place,
  end: Callback = null,
  parent: Sprite | null = null,
  { picture, count = 20, width = 200, height = 100, burstMs = 240, flyMs = 360, delay = 200 }: SparkBurst = {},
): void {
  const start = from ?? { x: ClientConfig.width / 2, y: ClientConfig.height / 2 };
  const urls = Array<string>(Math.min(MOST, count)).fill(picture || skinUrl('spark'));
  const size = picture ? OWN_SIZE : SPARK;
  launch(urls, start, to, size, parent, { width, height, burstMs, flyMs, delay, step: 0 }, end);
}

/** Tells whether icons of gains are still on their way. */
export class FlyResView {
  /** Those that set out last. */
  static icons: readonly Sprite[] = [];

  /** One that flies. Null: all have landed. */
  static get instance(): Sprite | null {
    return FlyResView.icons.find((icon) => !icon.destroyed) ?? null;
  }
}

/** An item's icons burst out of a point and fly to where the player keeps it. */
export function showResFlyEffect(
  itemId: number,
  from: Place,
  end: Callback,
  parent: Sprite | null = null,
  style: ItemBurst = {},
): void {
  const { count = 10, size = 36, width = 160, height = 160, burstMs = 360, step = 30, delay = 0, endEffect } = style;
  const to = endOf(itemId, style.target);
  const urls = Array<string>(Math.min(MOST, count)).fill(UIUtil.getSmallItemUrl(itemId));
  const arrive = () => {
    if (endEffect) showEffect(endEffect, null, to.x, to.y);
    runSafely(end);
  };
  const burst = { width, height, burstMs, flyMs: FLY_MS, delay, step };
  FlyResView.icons = launch(urls, from, to, { x: size, y: size }, parent, burst, arrive);
}

/** Icons of several items grow out of a point of the view and fly off, each to where the view shows it. */
export function showScaleFlyEffect(itemIds: readonly number[], from: Place, view: Sprite, size: number): void {
  itemIds.slice(0, MOST).forEach((id, i) => {
    const burst = { width: 200, height: 60, burstMs: GROW_MS, flyMs: FLY_MS, delay: 400 + i * 30, step: 0 };
    const [icon] = launch([AssetsUtil.getItemUrl(id)], from, endOf(id, view), { x: size, y: size }, view, burst, null);
    Tween.from(icon, { scaleX: 0, scaleY: 0 }, SpeedUtil.transformTime(GROW_MS), Ease.backOut);
  });
}

/** A trail of sparks between two points of the stage. */
export function flyLineEffect(x1: number, y1: number, x2: number, y2: number, end?: Callback): void {
  const urls = Array<string>(TRAIL).fill(skinUrl('spark'));
  launch(urls, { x: x1, y: y1 }, { x: x2, y: y2 }, SPARK, null, { ...STILL, step: TRAIL_STEP_MS }, end);
}

/** A figure that was grabbed anywhere comes to hang with its feet at the pointer, between these ways of it. */
const HANG = { from: 12, to: 72 };

/**
 * Lets a figure follow the pointer from where it is picked up until it is let go. Then it is gone, and the callback gets the
 * point of the stage where it was: what lies under the finger is meant, wherever the figure was grabbed.
 */
export function drag(figure: Sprite, from: Place, drop: Callback, parent: Sprite | null = null): void {
  const layer = (parent ?? GameApp.getInstance().messageLayer).addChild(new Sprite());
  layer.mouseEnabled = false;
  layer.addChild(figure);
  const { mouseX, mouseY } = Stage;
  let held = 1;
  const place = () => {
    const way = Math.hypot(Stage.mouseX - mouseX, Stage.mouseY - mouseY);
    held = Math.min(held, Math.max(0, (HANG.to - way) / (HANG.to - HANG.from)));
    return new Point(Stage.mouseX + (from.x - mouseX) * held, Stage.mouseY + (from.y - mouseY) * held);
  };
  const move = () => {
    const { x, y } = layer.globalToLocal(place());
    figure.pos(x, y);
  };
  move();
  Stage.root.on('mousemove', layer, move);
  Stage.root.once('mouseup', layer, () => {
    Stage.root.offAllCaller(layer);
    layer.destroy();
    runCallback(drop, place());
  });
}
