import { GameData } from '@/model/meta/GameData';
import type { RoleData } from '@/model/meta/look/RoleData';
import { MazePoint } from '@/model/meta/maze/MazePoint';
import { DateUtil } from '@/utils/DateUtil';
import { screens } from '@/view';
import { MazePart } from './MazePart';
import type { MazeScenePointView } from './MazeScenePointView';

/** Those who go after the hero, and what keeps them from it. */
export class MazeGuards extends MazePart {
  override listNotify(): void {
    this.hear('MAZE_LOCK_POINT', () => this.rest());
    this.hear('MAZE_UNLOCK_POINT', () => this.wake());
    this.hear('MAZE_AVOID_MONSTER_UPDATE', () => this.turnBack());
  }

  private get walkers(): MazeScenePointView[] {
    return this.view.level.pointViewList.filter(
      ({ point }) => (point.isPoint() && point.pathList.length > 0) || point.hasFlag(MazePoint.FLAG_MONSTER),
    );
  }

  /** Guards that have just been set up know nothing of a screen that was open before them. */
  checkRest(): void {
    if (screens.isAny('lockMazePoint')) this.rest();
  }

  /** A screen is open behind which nobody may be attacked. */
  private rest(): void {
    for (const { point } of this.walkers) point.hold();
    this.view.pathTarget = null;
  }

  private wake(): void {
    for (const figure of this.walkers) {
      figure.point.letGo();
      figure.followNeedCheck = true;
    }
  }

  private turnBack(): void {
    for (const figure of this.walkers) if (figure.following) figure.stopFollow();
  }

  /** For so long none of them goes after the hero. */
  keepOff(ms: number): void {
    const { hero } = this;
    if (hero) hero.protectTime = Math.max(hero.protectTime, DateUtil.now() + ms);
  }

  private get everybody(): RoleData[] {
    return [...GameData.mazeData.pointList, this.hero!];
  }

  /** A fight is asked for or begins: all stand still. */
  pause(): void {
    for (const role of this.everybody) role.setPause();
    this.view.pathTarget = null;
  }

  /** The fight is over. The beaten one stays where it is: it is about to vanish. */
  resume(beaten: MazePoint | null): void {
    for (const role of this.everybody) if (role !== beaten) role.resume();
  }
}
