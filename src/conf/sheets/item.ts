import { sheet } from '../Sheet';
import { Template } from '../Template';
import { ColorTemplate } from '../template/ColorTemplate';
import { ItemPackTemplate } from '../template/ItemPackTemplate';
import { ItemTemplate } from '../template/ItemTemplate';

/** A kind of item: what it is and in which bag it lies. */
export class ItemCategoryTemplate extends Template {
  id = 0;
  name = '';
  /** The kind that several categories belong to: 331 and 337 are props (3). */
  type = 0;
  /** The bag that its items come into. */
  packIndex = 0;
}

export class ConstantRecord extends Template {
  id = 0;
  value = '';
}

/** Prices of one operation: for the first use, the second, and so on. The last one repeats. */
export class FormulaTemplate extends Template {
  id = '';
  prices: number[] = [];
}

/** Items and what they cost. */
export const itemSheets = {
  getColorTemplate: sheet(() => ColorTemplate),
  getConstantTemplate: sheet(() => ConstantRecord),
  getFormulaTemplate: sheet(() => FormulaTemplate),
  getItemCategoryTemplate: sheet(() => ItemCategoryTemplate),
  getItemPackTemplate: sheet(() => ItemPackTemplate),
  getItemTemplate: sheet(() => ItemTemplate),
};
