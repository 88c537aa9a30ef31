import { gateway } from './gateway';

/** A step of a guide, a record of its sheet. */
export interface GuideStep {
  id: number;
  dialogue: number;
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
  /** The player could tap it now. */
  checkGuidable(view: any): boolean;
  checkTargetGuidable(cell: any): void;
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
  pathGuideTemplateId: 0,
  lastGuideTemplateId: 0,
  lastGuideTarget: null,
});
