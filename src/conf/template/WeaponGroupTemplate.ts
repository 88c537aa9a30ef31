/*
 * Lists the weapon rows of one forging type, each with its weight, and leads from a row to its
 * item.
 */
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';
import type { ItemTemplate } from './ItemTemplate';

/** A weapon that one way of forging may bring. */
export class WeaponGroupTemplate extends Template {
  id = 0;
  type = 0;
  itemId = 0;
  weight = 0;

  static getTemplateList(type: number): WeaponGroupTemplate[] {
    return GameConfig.getGroup('weaponGroup', 'type', type);
  }

  /**
   * Callers must handle null here, unlike with the list above.
   */
  getTemplate(): ItemTemplate | null {
    return GameConfig.getItemTemplate(this.itemId);
  }
}
