import type { EffectStyle } from '@/core/ui';
import { type Callback, Ease, Image, type Sprite, type Texture, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { EffectView } from '../clip/EffectView';
import { runSafely } from '../dialog/runSafely';
import { walkBand } from './bands';
import { later } from './later';

const LOOK_MS = 100;
const FLASH_MS = 260;
const FLASH_STAY_MS = 700;
/** The clips that play when a stamp comes down. */
const STAMPED = ['clip_give', 'strengthen_succ'];

/** Plays a clip at a point of the parent. One that doesn't loop is gone when it has played out. */
export function showEffect(
  key: string,
  parent: Sprite | null,
  x: number,
  y: number,
  { rotation = 0, loop = false, scale = 1, end = null, frame = null }: EffectStyle = {},
): EffectView {
  const effect = EffectView.create();
  effect.mouseEnabled = false;
  effect.rotation = rotation;
  effect.pos(x, y);
  (parent ?? GameApp.getInstance().messageLayer).addChild(effect);
  return effect.setData(key, true, loop, { scale }, frame, () => {
    effect.recover();
    runSafely(end);
  });
}

/** A picture that stands around its middle. */
export function pictureOf(source: Texture | string): Image {
  const picture = new Image();
  if (typeof source === 'string') picture.skin = source;
  else picture.source = source;
  picture.anchorX = picture.anchorY = 0.5;
  return picture;
}

/** Stamps a picture on a point, with clips over it. The picture goes when the screen can draw its own. */
export function showTextFlashEffect(picture: string, parent: Sprite, x: number, y: number, end: Callback = null): void {
  const stamp = parent.addChild(pictureOf(picture));
  stamp.pos(x, y).scale(2.4);
  const ms = SpeedUtil.transformTime(FLASH_MS);
  const stay = SpeedUtil.transformTime(FLASH_STAY_MS);
  Tween.from(stamp, { alpha: 0 }, ms / 2);
  Tween.to(stamp, { scaleX: 1, scaleY: 1 }, ms, Ease.backOut, () => {
    for (const key of STAMPED) showEffect(key, parent, x, y);
  });
  later(ms + stay, () => stamp.destroy());
  later(ms + stay, end);
}

const loops = new Map<string, EffectView>();

/** Runs over the scene until it is taken back: the player walks or fights by himself. */
export function addLoopEffect(key: string, place?: { x: number; y: number }): void {
  removeLoopEffect(key);
  const app = GameApp.getInstance();
  const effect = showEffect(key, app.surfaceLayer, 0, 0, { loop: true });
  loops.set(key, effect);
  const look = () => {
    // Whoever talks has the stage to himself.
    effect.visible = !isTold() && !GameData.uiStatus.isBoardOpen;
    effect.pos(place?.x ?? app.width / 2, place?.y ?? walkBand());
  };
  look();
  effect.timerLoop(LOOK_MS, effect, look);
}

const isTold = () => !!GameData.dramaData.drama || GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);

export function removeLoopEffect(key: string): void {
  loops.get(key)?.recover();
  loops.delete(key);
}
