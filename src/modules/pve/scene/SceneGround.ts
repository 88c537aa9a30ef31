import { ProgressView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { HideFlag } from '@/model/meta/UIStatus';
import { ScenePart } from './ScenePart';

const LOOK_MS = 300;
/** A short step folds nothing, and a short halt brings nothing back. */
const SURE = 2;

/**
 * The ground belongs to the hero: what floats over it folds while he walks or digs. The prompts, and what waits to be used,
 * leave their place to what he is offered there.
 */
export class SceneGround extends ScenePart {
  private isTaken = false;
  private looks = 0;
  private doPromptsRest = false;

  override listNotify(): void {
    // He may come walking from the scene before.
    if (!GameData.uiStatus.groundFlag.visible) this.take(true);
    this.view.timerLoop(LOOK_MS, this, this.look);
  }

  override onRemove(): void {
    if (this.isTaken) this.take(false);
    this.restPrompts(false);
  }

  private look(): void {
    const isOffered = this.view.offers.length > 0;
    const isDigging = ProgressView.isShown();
    const isWalking = !!this.hero?.path;
    // On his way from an offer they would only flash.
    if (isOffered || !isWalking) this.restPrompts(isOffered);
    const isNeeded = isDigging || isWalking;
    if (isNeeded === this.isTaken) this.looks = 0;
    else if (isDigging || ++this.looks >= SURE) this.take(isNeeded);
  }

  private take(takes: boolean): void {
    this.isTaken = takes;
    this.looks = 0;
    this.hide(GameData.uiStatus.groundFlag, takes);
  }

  private restPrompts(rest: boolean): void {
    if (rest === this.doPromptsRest) return;
    this.doPromptsRest = rest;
    this.hide(GameData.uiStatus.promptFlag, rest);
  }

  private hide(area: HideFlag, hides: boolean): void {
    const { uiStatus } = GameData;
    if (hides) area.add(this);
    else area.remove(this);
    if (this.isTaken || this.doPromptsRest) uiStatus.hideItemUseFlag.add(this);
    else uiStatus.hideItemUseFlag.remove(this);
    uiStatus.update();
  }
}
