import { notBuilt } from '@/core/mvc';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeSpoils } from './MazeSpoils';

/** What the hero meets in a level: guards, boxes, switches, and all who have something for him. */
export abstract class MazeEncounters extends MazeSpoils {
  /** A guard has caught the hero, or he has come to a guard or a box. */
  protected onTriggerFight(point: MazePoint): void {
    if (!this.canMeet(point)) return;
    if (point.isCollect() && !point.hasFlag(MazePoint.FLAG_MONSTER)) notBuilt('the boxes of the maze');
    else this.meetGuard(point);
  }

  /** He has come to a trader, an altar, a spring or a switch. */
  protected onMeet(_point: MazePoint): void {
    notBuilt('the encounter with a point of the maze');
  }

  protected override onBossKill(_point: MazePoint, _hasWon: boolean): void {}
}
