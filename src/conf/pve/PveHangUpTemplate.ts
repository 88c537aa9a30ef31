import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import { MINUTE } from '@/utils/spans';

/** What the idle scene says about the day's hunt. */
export class PveHangUpTemplate extends Template {
  id = 0;
  /** From so many minutes of idling on. */
  minutes = 0;
  text = '';

  /** The one for so many ms of idling. */
  static getHangUpTemplate(sum: number): PveHangUpTemplate | null {
    return GameConfig.getSheetList('pveHangUp', 'minutes').findLast(({ minutes }) => minutes * MINUTE <= sum) ?? null;
  }
}
