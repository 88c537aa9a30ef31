/*
 * Holds an item's fixed data and turns its category and color numbers into a category row and hex
 * colors on request.
 */
import type { AwardItem } from '@/model/meta/AwardItem';
import { GameConfig } from '../GameConfig';
import type { ItemCategoryTemplate } from '../sheets/item';
import { Template } from '../Template';
import { ColorTemplate } from './ColorTemplate';

/** What an item is, whoever holds it. */
export class ItemTemplate extends Template {
  id = 0;
  name = '';
  color = 0;
  category = 0;
  icon = '';
  desc = '';
  price = 0;
  awards: AwardItem[] = [];

  getItemCategoryTemplate(): ItemCategoryTemplate {
    // Each item's category must have a row: the assertion only silences the type checker and tests
    // nothing at run time.
    return GameConfig.getItemCategoryTemplate(this.category)!;
  }

  getHexColor(): string {
    return ColorTemplate.getHexColor(this.color);
  }

  getHexColorInBright(): string {
    return ColorTemplate.getHexColorInBright(this.color);
  }
}
