import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** How much easier a maze grows for all after someone has finished it. */
export class MazeDecayRatioTemplate extends Template {
  id = 0;
  floorRank = 0;
  ceilRank = 0;
  clientRatio = 0;

  static getTemplateByRank(rank: number): MazeDecayRatioTemplate | null {
    const bands = GameConfig.getSheetList('mazeDecayRatio', 'id');
    return bands.find((one) => rank >= one.floorRank && (one.ceilRank < 0 || rank <= one.ceilRank)) ?? null;
  }
}
