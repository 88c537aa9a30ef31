import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** One of the nine cells of a formation, 0 to 8. */
export class FormationPosTemplate extends Template {
  /** Of a warrior who is taken out. */
  static readonly FORMATION_POS_NONE = -1;

  pos = 0;
  levelReq = 0;

  /** The cells that are open at the level. */
  static getUsablePosList(level: number): number[] {
    return GameConfig.getSheetList('formationPos', 'pos')
      .filter((cell) => cell.levelReq <= level)
      .map((cell) => cell.pos);
  }
}
