import type { NoticeName, Notifications } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { MazeRole } from '@/model/meta/maze/MazeRole';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { DialogueCmd } from '@/modules/common/commands';
import { AbstractFullScreenMediator } from '@/view';
import type { MazeSceneView } from './MazeSceneView';

/** The pack of what is used inside a maze. */
export const PROPS = 82;

const [OPERATION, PICK] = ['operation', 'pick'];

/** What the other parts of the maze's mediator stand on: the hero, and what holds him. */
export abstract class MazeActions extends AbstractFullScreenMediator<MazeSceneView> {
  /** Another level or scene is on its way. Until it shows, this one stays as a picture. */
  protected hasLeft = false;
  private readonly locks = new Set<string>();
  protected readonly maze = this.getService(MazeService);
  protected readonly fights = this.getService(FightService);
  protected readonly quests = this.getService(QuestsService);

  protected get hero(): MazeRole | null {
    return this.view.level.mazeData?.role ?? null;
  }

  /** Fights, dialogues and answers may end after the player has left. */
  protected get isGone(): boolean {
    return this.removed || this.hasLeft || this.view.destroyed || !this.view.level.mazeData;
  }

  protected get isFighting(): boolean {
    return !!GameData.fightData.fight;
  }

  /** The hero takes no orders until every reason has gone. */
  lockOperate(reason = OPERATION): void {
    this.locks.add(reason);
    this.showLocks();
  }

  unlockOperate(reason = OPERATION): void {
    this.locks.delete(reason);
    this.showLocks();
  }

  /** The camera shows something, or a fight begins: nothing can be picked up. */
  lockPick(): void {
    this.lockOperate(PICK);
  }

  unlockPick(): void {
    this.unlockOperate(PICK);
  }

  private showLocks(): void {
    const { hero, view } = this;
    if (hero) hero.locked = this.locks.size > 0;
    if (!view.destroyed) view.level.contentLayer.mouseEnabled = !this.locks.size;
  }

  /** Goes on when the words are over, also if the player has broken them off. 0: there are none. */
  protected say(dialogue: number, goOn: () => void, mayBeSkipped = false): void {
    if (!dialogue) {
      goOn();
      return;
    }
    DialogueCmd.start(Object.assign(DialogueContext.create([dialogue], goOn, mayBeSkipped), { left: goOn }));
  }

  /** Listens for as long as the player is in this level. */
  protected hear<N extends NoticeName>(name: N, handler: (data: Notifications[N]) => void): void {
    this.onNotify(name, ({ data }) => this.isGone || handler(data));
  }
}
