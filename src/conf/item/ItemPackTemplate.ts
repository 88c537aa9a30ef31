import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A bag: how much it holds, and whether its items can be used from it. */
export class ItemPackTemplate extends Template {
  id = 0;
  name = '';
  usable = false;
  /** In entries; a stack counts once. 0: no limit. */
  size = 0;

  static getItemPackSizeLimit(pack: number): number {
    return GameConfig.getItemPackTemplate(pack)?.size || Number.POSITIVE_INFINITY;
  }
}
