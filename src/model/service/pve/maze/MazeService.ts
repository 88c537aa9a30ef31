import { notBuilt, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { PveService } from '@/model/service/pve/pve/PveService';

/** The mazes. */
export class MazeService extends Service {
  /** Enters a maze; 0: the one in which the player was when he left. Without it he is back in his scene. */
  enter(_templateId: number, _back = false): void {
    notBuilt('MazeService.enter');
    this.getService(PveService).enterPveScene();
  }

  /** Gives the run up, from wherever the player stands. */
  escapeMaze(): void {
    notBuilt('MazeService.escapeMaze');
  }

  /** Shows what the last run has brought, if the player hasn't seen it. */
  showResult(): void {
    if (GameData.mazeData.showResult) notBuilt('MazeService.showResult');
  }
}
