import type { Texture } from '@/engine';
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
  container?: any;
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

export interface TipsEntries {
  readonly container: ViewNode | null;

  /** A short floating message; nothing for an empty text. */
  showAlert(text: string, second?: any): void;
  /** A tip box, offset from the middle of the screen. */
  showTip(text: string, x?: number, y?: number, color?: string, size?: number, style?: any, bg?: any): void;
  showBlackAlert(text: string, ms?: number): void;
  showSmallBlackAlert(text: string): void;
  showBlackAlertAlways(text: string): void;
  hideBlackAlertAlways(): void;
  showFadeTip(text: string, x: number, y: number, style?: FadeStyle): any;
  showItemTip(itemId: number, text: string, dx?: number, dy?: number, color?: string): void;
  showSmallItemTipAt(
    itemId: number,
    text: string,
    point: Place,
    color: string,
    size: number,
    flag: boolean,
    container: any,
  ): void;

  /** A clip at a point; `frame` gets each frame's index. */
  showEffect(
    key: string,
    parent: any,
    x: number,
    y: number,
    rotation?: number,
    loop?: boolean,
    scale?: number,
    flag?: boolean,
    end?: Callback,
    frame?: Callback,
  ): any;
  showTextTweenEffect(
    url: string,
    style: string,
    parent?: any,
    x?: number,
    y?: number,
    offsetY?: number,
    end?: Callback,
  ): void;
  showTextFlashEffect(
    texture: any,
    clipKind: any,
    effectKey: string,
    parent: any,
    x: number,
    y: number,
    value?: any,
    end?: Callback,
  ): void;
  showScrollTextEffect(x: number, y: number, style: ScrollStyle, parent?: any): void;
  showTextNumberTweenEffect(
    url: string,
    from: number,
    to: number,
    parent?: any,
    x?: number,
    y?: number,
    end?: Callback,
  ): void;

  fly(
    from: Place,
    to: Place,
    url: string,
    frame: any,
    w: number,
    h: number,
    end?: Callback,
    ...more: any[]
  ): { clean(): void };
  flyItem(from: Place, itemId: number, w: number, h: number, end?: Callback, target?: any): void;
  showFlyEffect(from: Place | null, to: Place, end: Callback, parent: any, ...more: any[]): void;
  showResFlyEffect(itemId: number, from: Place, end: Callback, parent: any, ...more: any[]): void;
  showScaleFlyEffect(itemIds: number[], from: Place, parent: any, ...more: any[]): void;
  flyLineEffect(x1: number, y1: number, x2: number, y2: number, end?: Callback): void;
  drag(view: any, point: Place, drop: Callback, parent?: any): void;

  readonly guideTipView: any;
  showGuideTip(target: any, x: number, y: number, parent: any, text?: string, dir?: number, offset?: number): void;
  hideGuideTip(): void;

  /** "auto_path" or "hang_up_path". */
  addLoopEffect(key: string, pos?: any): void;
  removeLoopEffect(key: string): void;
  showQuestsUpdate(kind: number, quests: any, extra?: any): void;
  showCr(rate: number, parent?: any, x?: number, y?: number): void;

  currentHorn: any;
  showHorn(): void;
  followAlert: any;
  showFollowAlert(text: string): void;
  checkShowFollowAlert(): void;
  showFavorNumAdd(name: string, text: string): void;
  showAchieveTipView(achieve: any): void;
  checkShowAchieve(): void;

  /** Offers to use an item. When the player closes the box instead, it raises "ITEM_USE_VIEW_CLOSE". */
  showItemUseView(item: Goods | any, fn: Callback): void;
  deleteItemUseView(): void;
  /** The compass of a treasure hunt, while the scene offers it. */
  circleTreasureUseView: any;
  changeCircleTreasureUseViewVisible(visible: boolean): void;
  deleteCircleTreasureUseView(): void;
}

/** Short messages and effects above all screens. */
export const TipsView = gateway<TipsEntries>('TipsView', {
  container: null,
  guideTipView: null,
  currentHorn: null,
  circleTreasureUseView: null,
  followAlert: null,
  fly: () => ({ clean() {} }),
});
