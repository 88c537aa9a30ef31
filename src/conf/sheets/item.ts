import { sheet } from '../Sheet';
import { Template } from '../Template';
import { ColorTemplate } from '../template/ColorTemplate';
import { ItemTemplate } from '../template/ItemTemplate';

/** A kind of item: what it is and in which bag it lies. */
export class ItemCategoryTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  packIndex = 0;
}

export class ConstantRecord extends Template {
  id = 0;
  value = '';
}

export const itemSheets = {
  getColorTemplate: sheet(() => ColorTemplate),
  getConstantTemplate: sheet(() => ConstantRecord),
  getItemCategoryTemplate: sheet(() => ItemCategoryTemplate),
  getItemTemplate: sheet(() => ItemTemplate),
};
