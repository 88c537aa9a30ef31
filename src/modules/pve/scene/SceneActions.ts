import type { NoticeName, Notifications } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { AbstractFullScreenMediator } from '@/view';
import type { PveSceneView } from './PveSceneView';

/** Whatever holds the player's role without a name of its own. */
const OPERATION = 'operation';

/**
 * What the other halves of the scene's mediator stand on: the player's role and what holds it.
 */
export abstract class SceneActions extends AbstractFullScreenMediator<PveSceneView> {
  /** The player stands in another scene, which is still loading; until it shows, this one stays as a picture. */
  protected hasLeft = false;
  private readonly operations = new Set<string>();
  protected readonly pve = this.getService(PveService);
  protected readonly quests = this.getService(QuestsService);
  protected readonly fights = this.getService(FightService);
  protected readonly profiles = this.getService(ProfileService);

  /** The player's role as it stands in the scene. */
  protected get hero(): RoleData | null {
    return this.view.role?.roleData ?? null;
  }

  /** Fights, dialogues and answers may end after the player has left. */
  protected get isGone(): boolean {
    return this.removed || this.hasLeft || this.view.destroyed || !this.view.scene;
  }

  /** A drama plays, or somebody talks. */
  protected get isTold(): boolean {
    return !!GameData.dramaData.drama || !!GameData.questsData.dialogue;
  }

  /** The role takes no orders until every reason has gone. */
  lockOperate(reason = OPERATION): void {
    this.operations.add(reason);
    if (this.hero) this.hero.locked = true;
  }

  unlockOperate(reason = OPERATION): void {
    this.operations.delete(reason);
    if (this.hero) this.hero.locked = this.operations.size > 0;
  }

  /** Whatever the role was busy with is over. */
  unLockRole(): void {
    this.operations.clear();
    if (this.hero) this.hero.locked = false;
  }

  /** The hero does one thing at a time, and this is its next step. */
  protected after(ms: number, step: () => void): void {
    this.view.timerOnce(ms, this, this.takeStep, [step]);
  }

  private takeStep(step: () => void): void {
    if (!this.isGone) step();
  }

  /** The scene's data have come anew: what the hero was in the middle of is over. Call the base last. */
  protected breakOff(): void {
    this.view.clearTimer(this, this.takeStep);
    if (this.hero) this.hero.locked = this.operations.size > 0;
  }

  /** Listens for as long as the player is in this scene. */
  protected hear<N extends NoticeName>(name: N, handler: (data: Notifications[N]) => void): void {
    this.onNotify(name, ({ data }) => this.hasLeft || handler(data));
  }
}
