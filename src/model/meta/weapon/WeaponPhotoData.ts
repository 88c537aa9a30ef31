import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';
import { WeaponPhoto } from './WeaponPhoto';

/** The handbook of the divine weapons. */
export class WeaponPhotoData extends Updater {
  /** The weapons that the player has owned, by their items; true when the award was taken. */
  owned: Record<number, boolean> = {};
  #photos: Record<number, WeaponPhoto> | null = null;

  get photoMap(): Record<number, WeaponPhoto> {
    this.#photos ??= Object.fromEntries(
      GameConfig.getSheetList('weapon', 'id').map(({ id }) => [id, new WeaponPhoto(id)]),
    );
    return this.#photos;
  }

  get activateNum(): number {
    return this.getPhotoList().filter(({ isActivate }) => isActivate).length;
  }

  /** The best first. */
  getPhotoList(): WeaponPhoto[] {
    return Object.values(this.photoMap).sort(
      (a, b) => b.getItemTemplate().color - a.getItemTemplate().color || a.itemId - b.itemId,
    );
  }

  /** Enters a weapon that the player has just got. */
  newWarriorWeapon({ templateId }: Item): void {
    const photo = this.photoMap[templateId];
    if (!photo || photo.isActivate) return;
    this.owned[templateId] = false;
    photo.update();
    this.update();
    this.checkRedTip();
  }

  checkRedTip(): void {
    GameData.featureData
      .getFeature(FeatureId.WEAPON_HANDBOOK)
      .setTipNum(this.getPhotoList().filter(({ isNew }) => isNew).length);
  }
}
