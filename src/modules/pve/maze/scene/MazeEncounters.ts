import { notBuilt } from '@/core/mvc';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeActions } from './MazeActions';

/** What the hero meets in a level: guards, boxes, switches, and all who have something for him. */
export abstract class MazeEncounters extends MazeActions {
  /** The kind of fight that is fought here. */
  protected static readonly FIGHT = 11;

  /** A guard has caught the hero, or he has come to a guard or a box. */
  protected onTriggerFight(_point: MazePoint): void {
    notBuilt('the encounter with a guard or a box of the maze');
  }

  /** He has come to a trader, an altar, a spring or a switch. */
  protected onMeet(_point: MazePoint): void {
    notBuilt('the encounter with a point of the maze');
  }

  /** The server has opened a fight of this level. */
  protected onMazeFight(record: FightRecord): void {
    this.fights.showFight(record);
  }
}
