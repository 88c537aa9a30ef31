import { PropertyTemplate } from '@/conf/PropertyTemplate';
import { costs } from '@/conf/Sheet';

/** A piece of equipment. */
export class EquipTemplate extends PropertyTemplate {
  /** The slots in the order in which they are filled. */
  static readonly EQUIP_CATEGORY = [601, 602, 603, 604, 605, 606];

  id = 0;
  /** Names its strengthening. */
  type = 0;
  strengthenMax = 0;
  /** What the next piece of its line is forged from; its item names that piece. */
  forgeConsumes = costs();
}
