import { notBuilt, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';

/** The mazes. */
export class MazeService extends Service {
  /** Shows what the last run has brought, if the player hasn't seen it. */
  showResult(): void {
    if (GameData.mazeData.showResult) notBuilt('MazeService.showResult');
  }
}
