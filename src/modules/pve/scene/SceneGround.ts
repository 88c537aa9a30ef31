import { ProgressView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { ScenePart } from './ScenePart';

const LOOK_MS = 300;
/** A short step folds nothing, and a short halt brings nothing back. */
const SURE = 2;

/** The ground belongs to the hero: what floats over it folds while he walks or digs, and while he is offered something there. */
export class SceneGround extends ScenePart {
  private isTaken = false;
  private looks = 0;

  override listNotify(): void {
    // He may come walking from the scene before.
    if (!GameData.uiStatus.groundFlag.visible) this.take(true);
    this.view.timerLoop(LOOK_MS, this, this.look);
  }

  override onRemove(): void {
    if (this.isTaken) this.take(false);
  }

  private look(): void {
    const isBusy = this.view.offers.length > 0 || ProgressView.isShown();
    const isNeeded = isBusy || !!this.hero?.path;
    if (isNeeded === this.isTaken) this.looks = 0;
    else if (isBusy || ++this.looks >= SURE) this.take(isNeeded);
  }

  private take(takes: boolean): void {
    const { uiStatus } = GameData;
    this.isTaken = takes;
    this.looks = 0;
    uiStatus.setHideFlag(uiStatus.groundFlag, takes, this);
    uiStatus.cancelHideFlag(uiStatus.groundFlag, !takes, this);
    uiStatus.update();
  }
}
