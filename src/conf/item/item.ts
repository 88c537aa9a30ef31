import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from './AwardItem';
import { BoxTemplate } from './BoxTemplate';
import { ColorTemplate } from './ColorTemplate';
import { ItemPackTemplate } from './ItemPackTemplate';
import { ItemTemplate } from './ItemTemplate';

/** The kind of all soul equipment. */
const SOUL_EQUIP = 15;

/** A category of items. */
export class ItemCategoryTemplate extends Template {
  id = 0;
  name = '';
  /** The kind that several categories belong to: 331 and 337 are props (3). */
  type = 0;
  /** The bag that its items come into. */
  packIndex = 0;
  /** Its number within the kind. */
  category = 0;
  sort = 0;

  /** The slot in which soul equipment is worn, 1 to 4; 0 for anything else. */
  get soulSlot(): number {
    return this.type === SOUL_EQUIP ? this.category : 0;
  }
}

/** One award of a box. */
export class BoxGroupTemplate extends Template {
  id = 0;
  award: AwardItem | null = null;
  weight = 0;
}

export const itemSheets = {
  getBoxTemplate: sheet(() => BoxTemplate),
  getBoxGroupTemplate: sheet(() => BoxGroupTemplate),
  getColorTemplate: sheet(() => ColorTemplate),
  getItemTemplate: sheet(() => ItemTemplate),
  getItemCategoryTemplate: sheet(() => ItemCategoryTemplate),
  getItemPackTemplate: sheet(() => ItemPackTemplate),
};
