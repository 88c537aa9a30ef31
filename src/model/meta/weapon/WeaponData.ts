import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { WeaponForgeLevel } from './WeaponForgeLevel';

/** The forge of the divine weapons. */
export class WeaponData extends Updater {
  /** The forge is open: it shows what was forged after its own effect. */
  showsForge = false;
  #levels: WeaponForgeLevel[] | null = null;

  /** The smith's levels with their awards, as the player stands now. */
  get levelList(): WeaponForgeLevel[] {
    this.#levels ??= GameConfig.getSheetList('weaponForgeLevel', 'level').map((level) => new WeaponForgeLevel(level));
    return this.#levels;
  }

  /** Brings the levels up to date, and counts the awards that wait. */
  checkTipNum(): void {
    const { weaponForgeLevel, weaponForgeExp, weaponLevelReceiveds } = GameData.profile.commonData;
    let needExp = -weaponForgeExp;
    for (const entry of this.levelList) {
      const { level, exp } = entry.getTemplate();
      entry.needExp = needExp;
      if (level >= weaponForgeLevel) needExp += exp;
      entry.setFlag(WeaponForgeLevel.REACHED, level <= weaponForgeLevel);
      entry.setFlag(WeaponForgeLevel.RECEIVED, weaponLevelReceiveds.includes(level));
      entry.update();
    }
    GameData.featureData
      .getFeature(FeatureId.WEAPON_FORGE_LEVELS)
      .setTipNum(this.levelList.filter(({ isDue }) => isDue).length);
  }

  /** The forge stays open through a reconnect. */
  override dropData(): void {}
}
