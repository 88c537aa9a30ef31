import type { RoleView } from '@/component';
import type { PvePointTemplate } from '@/conf/pve/pve';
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
 * What the other halves of the scene's mediator stand on: the player's role and what holds it. Things to handle in the scene
 * have their places here.
 */
export abstract class SceneActions extends AbstractFullScreenMediator<PveSceneView> {
  /** The player stands in another scene, which is still loading; until it shows, this one stays as a picture. */
  protected hasLeft = false;
  private readonly operations = new Set<string>();

  protected get pve(): PveService {
    return this.getService(PveService);
  }

  protected get quests(): QuestsService {
    return this.getService(QuestsService);
  }

  protected get fights(): FightService {
    return this.getService(FightService);
  }

  protected get profiles(): ProfileService {
    return this.getService(ProfileService);
  }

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

  // --- the role is busy ---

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

  // --- on the way: looked at with each step ---

  protected checkFootSwitch(_role: RoleView): void {}
  protected checkElfUseView(): void {}
  protected checkCircleTreasure(): void {}
  protected checkFestivalWalk(): void {}

  // --- at the end of a walk ---

  protected checkShowCircleTreasureUseView(): void {}
  protected onReceiveShine(_pointId: number): void {}
  protected checkGear(_role: RoleData, _gear: unknown): void {}
  protected checkGearDir(_role: RoleData, _gear: unknown): void {}
  protected changeGearOnOff(_isShut: boolean): void {}
  protected checkTransport(_role: RoleData, _transport: unknown): void {}
  protected checkMineClick(_role: RoleView, _mine: unknown): void {}
  protected checkGuRumorClick(_id: number): void {}

  // --- things to gather ---

  abstract startCollect(template: PvePointTemplate): void;
  protected readSurprise(_surpriseId: number): void {}

  /** Nothing can be broken yet: the role is free again. */
  finishCollectionDialogue(): void {
    this.unlockOperate();
  }
}
