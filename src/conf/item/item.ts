import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { BoxTemplate } from './BoxTemplate';
import { ColorTemplate } from './ColorTemplate';
import { ItemPackTemplate } from './ItemPackTemplate';
import { ItemTemplate } from './ItemTemplate';

/** A numbered constant; `ConstantTemplate` reads its text. */
export class ConstantRecord extends Template {
  id = 0;
  value = '';
}

/** Prices of one operation: for the first use, the second, and so on. The last one repeats. */
export class FormulaTemplate extends Template {
  id = '';
  prices: number[] = [];
}

/** A category of items. */
export class ItemCategoryTemplate extends Template {
  id = 0;
  name = '';
  /** The kind that several categories belong to: 331 and 337 are props (3). */
  type = 0;
  /** The bag that its items come into. */
  packIndex = 0;
  /** The slot in which soul equipment is worn, 1 to 4. */
  category = 0;
  sort = 0;
}

/** One award of a box. */
export class BoxGroupTemplate extends Template {
  id = 0;
  award: AwardItem | null = null;
  weight = 0;
}

/** A pack that is bought or given. */
export class GiftTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  awardItems: AwardItem[] = [];
  featureId = 0;
}

/** A word that one edition replaces. */
export class TextFixTemplate extends Template {
  id = 0;
  type = '';
  text = '';
  fixText = '';
}

/** Items and what they cost. */
export const itemSheets = {
  getBoxTemplate: sheet(() => BoxTemplate),
  getBoxGroupTemplate: sheet(() => BoxGroupTemplate),
  getColorTemplate: sheet(() => ColorTemplate),
  getConstantTemplate: sheet(() => ConstantRecord),
  getFormulaTemplate: sheet(() => FormulaTemplate),
  getGiftTemplate: sheet(() => GiftTemplate),
  getItemTemplate: sheet(() => ItemTemplate),
  getItemCategoryTemplate: sheet(() => ItemCategoryTemplate),
  getItemPackTemplate: sheet(() => ItemPackTemplate),
  getTextFixTemplate: sheet(() => TextFixTemplate),
};
