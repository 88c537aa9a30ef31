/*
 * Rows that share a `type` form one pool, looked up through GameConfig, and each row leads to its
 * item by `itemId`.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Template } from '@/conf/Template';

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
   * Callers must handle null.
   */
  getTemplate(): ItemTemplate | null {
    return GameConfig.getItemTemplate(this.itemId);
  }
}
