/*
 * Answers for one weapon of the handbook out of shared state; it keeps nothing itself but the item
 * id. The `owned` map in weaponPhotoData knows three cases: no entry for a weapon never owned,
 * false while the award waits, true once it was taken. `receive` makes that last step and then
 * calls `update`.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { Weapon } from './Weapon';

const PACK = 22;

/** A weapon in the handbook. */
export class WeaponPhoto extends Updater {
  constructor(readonly itemId: number) {
    super();
  }

  /** The player has owned it. */
  get isActivate(): boolean {
    return this.itemId in GameData.warriorData.weaponPhotoData.owned;
  }

  /** Its award waits. */
  get isNew(): boolean {
    return GameData.warriorData.weaponPhotoData.owned[this.itemId] === false;
  }

  get isLegend(): boolean {
    return Weapon.isLegend(this.itemId);
  }

  /** Of the best one that the player holds. */
  get starNum(): number {
    const held = GameData.itemData.getItemPack(PACK).getItemListByTemplateId(this.itemId);
    // The first argument is the floor: a weapon once owned but gone from the bag shows 1 star, one
    // never owned 0. It also keeps Math.max from giving -Infinity when none is held.
    return Math.max(Number(this.isActivate), ...held.map((item) => item.getInstance(Weapon)?.star ?? 0));
  }

  getItemTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.itemId)!;
  }

  getWeaponTemplate(): WeaponTemplate {
    return GameConfig.getWeaponTemplate(this.itemId)!;
  }

  getWarriorFormTemplate(): WarriorFormTemplate | null {
    return GameConfig.getWarriorFormTemplate(this.getWeaponTemplate().formId);
  }

  /** The award was taken. */
  receive(): void {
    GameData.warriorData.weaponPhotoData.owned[this.itemId] = true;
    this.update();
  }
}
