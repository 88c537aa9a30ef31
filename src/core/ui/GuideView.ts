import { Rect, type Sprite } from '@/engine';
import { gateway } from './gateway';

/** A step of a guide, a record of its sheet. */
export interface GuideStep {
  id: number;
  dialogue: number;
  /** 1: nothing but its target can be tapped. */
  mask: number;
}

interface GuideEntries {
  readonly instance: Sprite | null;
  readonly rect: Rect;
  /** The step that waits for the player, or null. */
  current(): GuideStep | null;
  /** Looks for the target of the current step again; costs nothing until the tick ends. */
  check(flag?: boolean): void;
  isHasGuideView(): boolean;
  /** A step shows, or waits until the player stands still. */
  isDue(): boolean;
  /** So many taps on the step's target have changed nothing that it is left out. */
  isVain(id: number): boolean;
  hide(): void;
  setTo(target: Sprite): void;
  /** The player can see and tap it now, so that a guide may point at it. */
  checkGuidable(view: Sprite): boolean;
  /** The player stands about, and may not know how to go on. */
  isPlayerStill: boolean;
  pathGuideTemplateId: number;
  finishPathGuide(): void;
  lastGuideTemplateId: number;
  lastGuideTarget: Sprite | null;
}

/** Shows the player where to tap next. */
export const GuideView = gateway<GuideEntries>('GuideView', {
  instance: null,
  rect: new Rect(),
  current: () => null,
  isHasGuideView: () => false,
  isDue: () => false,
  isVain: () => false,
  checkGuidable: () => false,
  isPlayerStill: false,
  pathGuideTemplateId: 0,
  lastGuideTemplateId: 0,
  lastGuideTarget: null,
});
