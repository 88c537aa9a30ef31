import type { Sprite, Texture } from '@/engine';
import { gateway } from './gateway';
import type { Callback, Goods, Place, ViewNode } from './types';

/** How a text rises and fades. Times in ms, colours as everywhere. */
export interface FadeStyle {
  size?: number;
  color?: string;
  borderColor?: string;
  colorMap?: Record<string, string>;
  halign?: 'left' | 'center' | 'right';
  /** How far it rises, and in which time. */
  distance?: number;
  distanceTime?: number;
  /** How long it stays then, and how long it takes to fade. */
  fadeOutDelay?: number;
  hideDelay?: number;
  container?: Sprite | null;
}

/** A banner with a ground, word art and a line of text. Pictures come as textures or by their addresses. */
export interface ScrollStyle {
  bg?: Texture | string;
  text?: Texture | string;
  textStr?: string;
  fontSize?: number;
  fontColor?: string;
  /** Moves the line of text down. */
  offsetY?: number;
  stayDuration?: number;
  complete?: Callback;
}

/** Where word art bursts, if not in its turn in the middle of the stage. */
export interface WordArtStyle {
  parent?: Sprite;
  x?: number;
  y?: number;
  /** The clip behind it; '' for none. */
  clip?: string;
  end?: Callback;
}

/** How a clip plays. */
export interface EffectStyle {
  rotation?: number;
  loop?: boolean;
  scale?: number;
  end?: Callback;
  /** Gets each frame's index. */
  frame?: Callback;
}

/** How pictures burst out of a point and fly off after a while. Times in ms. */
interface Burst {
  count?: number;
  /** The room into which they burst. */
  width?: number;
  height?: number;
  burstMs?: number;
  delay?: number;
}

export interface SparkBurst extends Burst {
  /** What flies in place of sparks. */
  picture?: string;
  flyMs?: number;
}

export interface ItemBurst extends Burst {
  /** Of each icon. */
  size?: number;
  /** Between the starts of two icons. */
  step?: number;
  /** The view that shows the item, if it isn't the topmost one that does. */
  target?: object | null;
  /** The clip that plays where they land. */
  endEffect?: string;
}

export interface TipsEntries {
  readonly container: ViewNode | null;
  /** A banner stands in the middle of the stage. */
  readonly isAnnouncing: boolean;

  /** A short floating message; nothing for an empty text. */
  showAlert(text: string, second?: unknown): void;
  /** A tip box, offset from the middle of the screen. */
  showTip(text: string, x?: number, y?: number, color?: string, size?: number): void;
  showBlackAlert(text: string, ms?: number): void;
  /** It goes at once if it still shows. */
  takeBackBlackAlert(text: string): void;
  showSmallBlackAlert(text: string): void;
  showBlackAlertAlways(text: string): void;
  hideBlackAlertAlways(): void;
  showFadeTip(text: string, x: number, y: number, style?: FadeStyle): Sprite;
  showItemTip(itemId: number, text: string, dx?: number, dy?: number, color?: string): void;
  showSmallItemTipAt(
    itemId: number,
    text: string,
    point: Place,
    color: string,
    size: number,
    container: Sprite | null,
  ): void;

  /** A clip at a point. */
  showEffect(key: string, parent: Sprite | null, x: number, y: number, style?: EffectStyle): Sprite;
  /** Word art such as "upgrade_succ". */
  showTextTweenEffect(name: string, style?: WordArtStyle): void;
  /** Stamps a picture on a point. It goes when the screen can draw its own. */
  showTextFlashEffect(picture: string, parent: Sprite, x: number, y: number, end?: Callback): void;
  showScrollTextEffect(x: number, y: number, style: ScrollStyle, parent?: Sprite | null): void;

  /** `size` −1: the picture's own. */
  fly(from: Place, to: Place, url: string, size: number, end?: Callback): { clean(): void };
  flyItem(from: Place, itemId: number, w: number, h: number, end?: Callback, target?: object | null): void;
  showFlyEffect(from: Place | null, to: Place, end?: Callback, parent?: Sprite | null, burst?: SparkBurst): void;
  showResFlyEffect(itemId: number, from: Place, end: Callback, parent?: Sprite | null, burst?: ItemBurst): void;
  showScaleFlyEffect(itemIds: number[], from: Place, parent: Sprite, size: number): void;
  flyLineEffect(x1: number, y1: number, x2: number, y2: number, end?: Callback): void;
  drag(view: Sprite, point: Place, drop: Callback, parent?: Sprite | null): void;

  readonly guideTipView: Sprite | null;
  showGuideTip(target: Sprite, text?: string): void;
  hideGuideTip(): void;

  /** "auto_path" or "hang_up_path". */
  addLoopEffect(key: string, pos?: Place): void;
  removeLoopEffect(key: string): void;
  showQuestsUpdate(kind: number, quests: unknown, extra?: unknown): void;
  /** How many times over a gain was multiplied. */
  showCr(rate: number, y?: number): void;

  currentHorn: { id: number } | null;
  showHorn(): void;
  followAlert: string | null;
  showFollowAlert(text: string): void;
  checkShowFollowAlert(): void;
  showFavorNumAdd(name: string, text: string): void;
  showAchieveTipView(achieve: unknown): void;

  /** Offers to use an item. When the player closes the box instead, it raises "ITEM_USE_VIEW_CLOSE". */
  showItemUseView(item: Goods, fn: Callback): void;
  deleteItemUseView(): void;
  /** The compass of a treasure hunt, while the scene offers it. */
  circleTreasureUseView: Sprite | null;
  changeCircleTreasureUseViewVisible(visible: boolean): void;
  deleteCircleTreasureUseView(): void;
}

/** Short messages and effects above all screens. */
export const TipsView = gateway<TipsEntries>('TipsView', {
  container: null,
  isAnnouncing: false,
  guideTipView: null,
  currentHorn: null,
  circleTreasureUseView: null,
  followAlert: null,
  fly: () => ({ clean() {} }),
});
