import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';

/** The workshop: weapons are forged, kept, looked up and reset here. */
export class WarriorWeaponBaseView extends AbstractFullTabPopup {
  override readonly ground = {
    1004010705: 'ui/bg/weapon_forge_bg_2.jpg',
  };

  get featureId(): number {
    return FeatureId.WARRIOR_WEAPONS;
  }

  /** The smith's levels are a popup of the forge. */
  override getFeatureList(): Feature[] {
    return super.getFeatureList().filter(({ id }) => id !== FeatureId.WEAPON_FORGE_LEVELS);
  }
}
