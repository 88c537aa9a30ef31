import type { PvePointTemplate } from '@/conf/sheets/pve';
import { notBuilt, Service } from '@/core/mvc';
import { LoadingView } from '@/core/ui';
import type { Callback } from '@/engine';
import type { DialogueContext } from '@/model/meta/DialogueContext';
import { FightParamsContext } from '@/model/meta/FightParamsContext';
import type { FightRecord } from '@/model/meta/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { PveScene } from '@/model/meta/PveScene';
import { FightService } from './FightService';

/** A fight against a person, not a monster. */
const NPC_FIGHT = 5;

/** The walkable scenes. */
export class PveService extends Service {
  /** Sends the player to where he last stood. */
  checkEnterScene(_reconnect: boolean): void {
    notBuilt('PveService.checkEnterScene');
    LoadingView.hide();
  }

  enterPveScene(_pointId = 0, _popupFeatureId = 0, _force = false): boolean {
    notBuilt('PveService.enterPveScene');
    return false;
  }

  /** Asks for a scene. False when the player may not go there, which he has been told then. */
  enter(_sceneId: number, _entryId = 0, _popupFeatureId = 0, _force = false, _world = false): boolean {
    notBuilt('PveService.enter');
    return false;
  }

  /** The marks over the heads of those who give quests or wait for them. */
  checkNpcQuests(): void {
    notBuilt('PveService.checkNpcQuests');
  }

  /** Reports where the player is walking. */
  move(_path: readonly { x: number; y: number }[]): void {
    notBuilt('PveService.move');
  }

  stopMove(): void {
    notBuilt('PveService.stopMove');
  }

  checkPveClearance(): void {
    notBuilt('PveService.checkPveClearance');
  }

  /** Fights somebody whom a quest names. The handler runs after a win. */
  attackNpc(pointId: number, handler: Callback = null): void {
    GameData.pveData.npcFightHandler = handler;
    this.getService(FightService).startFight(new FightParamsContext(NPC_FIGHT, { templateId: pointId }));
  }

  /** Fights a point of a line of quests beside the main story. */
  attackBranchQuests(_point: PvePointTemplate): void {
    notBuilt('PveService.attackBranchQuests');
  }

  /** A fight of a scene is over. */
  fightEnd(_record: FightRecord): void {
    notBuilt('PveService.fightEnd');
  }

  /** Reports who follows the player for fun. */
  checkEggFollow(_scene: PveScene, _following: boolean, _time: number, _isStart: boolean): void {
    notBuilt('PveService.checkEggFollow');
  }

  finishSurpriseDialogue(_surpriseId: number, _context: DialogueContext): void {
    notBuilt('PveService.finishSurpriseDialogue');
  }

  switchSurpriseDialogue(_pointId: number, _context: DialogueContext): void {
    notBuilt('PveService.switchSurpriseDialogue');
  }

  checkPveShine(): void {
    notBuilt('PveService.checkPveShine');
  }

  checkSceneList(): void {
    notBuilt('PveService.checkSceneList');
  }

  changeHangUpStatus(_skip: boolean): void {
    notBuilt('PveService.changeHangUpStatus');
  }
}
