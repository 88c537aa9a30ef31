import { gateway } from './gateway';

/** A step of a guide, a record of its sheet. */
export interface GuideStep {
  id: number;
  dialogue: number;
  /** 1: nothing but its target can be tapped. */
  mask: number;
}

interface GuideEntries {
  readonly instance: any;
  readonly rect: any;
  /** The step that waits for the player, or null. */
  current(): GuideStep | null;
  /** Looks for the target of the current step again; costs nothing until the tick ends. */
  check(flag?: boolean): void;
  isHasGuideView(): boolean;
  hide(): void;
  setTo(target: any): any;
  /** The player can see and tap it now, so that a guide may point at it. */
  checkGuidable(view: any): boolean;
  checkTargetGuidable(cell: any): boolean;
  pathGuideTemplateId: number;
  finishPathGuide(): void;
  lastGuideTemplateId: number;
  lastGuideTarget: any;
}

/** Shows the player where to tap next. */
export const GuideView = gateway<GuideEntries>('GuideView', {
  instance: null,
  rect: null,
  current: () => null,
  isHasGuideView: () => false,
  checkGuidable: () => false,
  checkTargetGuidable: () => false,
  pathGuideTemplateId: 0,
  lastGuideTemplateId: 0,
  lastGuideTarget: null,
});
