import { notBuilt } from '@/core/mvc';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { MazeBoxes } from './MazeBoxes';

/** What the hero meets in a level: guards, boxes, switches, and all who have something for him. */
export abstract class MazeEncounters extends MazeBoxes {
  /** A guard has caught the hero, or he has come to a guard or a box. */
  protected onTriggerFight(point: MazePoint): void {
    if (!this.canMeet(point)) return;
    if (point.isCollect() && !point.hasFlag(MazePoint.FLAG_MONSTER)) this.meetBox(point);
    else this.meetGuard(point);
  }

  /** He has come to a trader, an altar, a spring or a switch. */
  protected onMeet(_point: MazePoint): void {
    notBuilt('the encounter with a point of the maze');
  }
}
