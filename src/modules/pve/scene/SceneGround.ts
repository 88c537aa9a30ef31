import { ClientConfig } from '@/conf/ClientConfig';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { HideFlag } from '@/model/meta/UIStatus';
import { ScenePart } from './ScenePart';

const LOOK_MS = 300;
/** A short step folds nothing, and a short halt brings nothing back. */
const SURE = 2;
/** Where the panel of branch quests lies, with some room around it: its right edge, and its others from the foot of the stage. */
const PANEL = { right: 260, top: 640, bottom: 340 };

/** The ground belongs to the hero: what floats over it folds while he walks, and while he is offered something there. */
export class SceneGround extends ScenePart {
  private isTaken = false;
  private looks = 0;
  /** An exit shows where that panel lies. */
  private isExitNear = false;

  override listNotify(): void {
    // He may come walking from the scene before.
    if (!GameData.uiStatus.groundFlag.visible) this.take(true);
    this.view.timerLoop(LOOK_MS, this, this.look);
  }

  override onRemove(): void {
    if (this.isTaken) this.take(false);
    if (this.isExitNear) this.clearExit(false);
  }

  private look(): void {
    const isExitNear = this.findExit();
    if (isExitNear !== this.isExitNear) this.clearExit(isExitNear);
    const isOffered = this.view.offers.length > 0;
    const isNeeded = isOffered || !!this.hero?.path;
    if (isNeeded === this.isTaken) this.looks = 0;
    else if (isOffered || ++this.looks >= SURE) this.take(isNeeded);
  }

  private findExit(): boolean {
    const { view } = this;
    return (view.scene?.entryList ?? []).some(({ id, available }) => {
      const exit = available && view.getPoint(id);
      if (!exit) return false;
      const { x, y } = exit.localToGlobal(new Point());
      const foot = ClientConfig.height - y;
      return x > 0 && x < PANEL.right && foot > PANEL.bottom && foot < PANEL.top;
    });
  }

  private clearExit(isNear: boolean): void {
    this.isExitNear = isNear;
    this.hide(GameData.uiStatus.exitFlag, isNear);
  }

  private take(takes: boolean): void {
    this.isTaken = takes;
    this.looks = 0;
    this.hide(GameData.uiStatus.groundFlag, takes);
  }

  private hide(flag: HideFlag, hides: boolean): void {
    const { uiStatus } = GameData;
    uiStatus.setHideFlag(flag, hides, this);
    uiStatus.cancelHideFlag(flag, !hides, this);
    uiStatus.update();
  }
}
