import type { PvePoint } from '@/model/meta/pve/PvePoint';
import { screens } from '@/view';
import { ScenePart } from './ScenePart';

/** Those who go after the player. They wait while he fights, and rest while a screen covers him. */
export class SceneGuards extends ScenePart {
  override listNotify(): void {
    this.hear('LOCK_FIGHT_PVE_POINT', () => this.pause());
    this.hear('TOWER_POINT_ATTACK_END', () => this.resume());
    this.hear('GU_TOWER_FORMATION_RETURN', () => this.resume());
    this.hear('LOCK_PVE_POINT', () => this.rest());
    this.hear('UNLOCK_PVE_POINT', () => this.wake());
  }

  private get all(): PvePoint[] {
    const { scene } = this.view;
    return scene?.pointList.filter((point) => point.available && point.isGuardPoint()) ?? [];
  }

  /** A fight is asked for or begins. */
  private pause(): void {
    for (const guard of this.all) guard.setPause();
    this.hero?.setPause();
    this.view.pathTarget = null;
  }

  /** The fight is over. The beaten one stays where it is: it is about to vanish. */
  resume(beaten = 0): void {
    if (this.isGone) return;
    for (const guard of this.all) {
      if (guard.id !== beaten) guard.resume();
      guard.isFollow = false;
    }
    this.hero?.resume();
  }

  /** A fight that came to nothing: they let the player go until he comes near again. */
  spare(): void {
    for (const guard of this.all) guard.spare();
  }

  /** Guards that have just been set up know nothing of a screen that was open before them. */
  checkRest(): void {
    if (screens.isAny('lockPvePoint')) this.rest();
  }

  private rest(): void {
    for (const guard of this.all) {
      guard.stopFollow();
      guard.lockMove = true;
      guard.setPath(null);
    }
    this.view.pathTarget = null;
  }

  private wake(): void {
    for (const guard of this.all) guard.lockMove = guard.isFollow = false;
    this.view.pathTarget = null;
  }
}
