import { ProgressView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { HideFlag } from '@/model/meta/UIStatus';
import { ScenePart } from './ScenePart';

const LOOK_MS = 300;
/** A short step folds nothing, and a short halt brings nothing back. */
const SURE = 2;

/**
 * The ground belongs to the hero: what floats over it folds while he walks or digs. What he is offered there has the scene to
 * itself but for the buttons.
 */
export class SceneGround extends ScenePart {
  private isTaken = false;
  private looks = 0;
  private isOffered = false;

  override listNotify(): void {
    // He may come walking from the scene before.
    if (!GameData.uiStatus.groundFlag.visible) this.take(true);
    this.view.timerLoop(LOOK_MS, this, this.look);
  }

  override onRemove(): void {
    if (this.isTaken) this.take(false);
    this.offer(false);
  }

  private look(): void {
    const isOffered = this.view.offers.length > 0;
    const isDigging = ProgressView.isShown();
    const isWalking = !!this.hero?.path;
    // On his way from an offer they would only flash.
    if (isOffered || !isWalking) this.offer(isOffered);
    const isNeeded = isDigging || isWalking;
    if (isNeeded === this.isTaken) this.looks = 0;
    else if (isDigging || ++this.looks >= SURE) this.take(isNeeded);
  }

  private take(takes: boolean): void {
    this.isTaken = takes;
    this.looks = 0;
    this.hide(GameData.uiStatus.groundFlag, takes);
  }

  private offer(isOffered: boolean): void {
    if (isOffered === this.isOffered) return;
    this.isOffered = isOffered;
    this.hide(GameData.uiStatus.offerFlag, isOffered);
  }

  private hide(area: HideFlag, hides: boolean): void {
    const { uiStatus } = GameData;
    if (hides) area.add(this);
    else area.remove(this);
    if (this.isTaken || this.isOffered) uiStatus.hideItemUseFlag.add(this);
    else uiStatus.hideItemUseFlag.remove(this);
    uiStatus.update();
  }
}
