import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** Tracking: its maps, and what of it shows just now. */
export class ElfTreasureData extends Updater {
  static readonly LEVEL_FEATURE = 19001051;
  /** The level of advanced tracking, the highest there is. */
  static readonly ADVANCED = 1;
  static readonly MAP_PACK = 13;
  /** With so many maps no further quest begins. */
  static readonly MOST_MAPS = 30;

  showElfTreasureUseView = false;
  /** The template of the map that was used last. */
  currentUseItemId = 0;
  resultViewOpen = false;
  eggViewOpen = false;
  /** The player has been told that the unlock quests are done. */
  treasureLevelSeen = false;

  getRestCount(): number {
    return GameData.profile.getCd(CounterId.ELF_TREASURE_HUNTS).getValue();
  }

  hasMapRoom(): boolean {
    return GameData.itemData.getItemPack(ElfTreasureData.MAP_PACK).itemCount < ElfTreasureData.MOST_MAPS;
  }

  /** After one quest the next begins by itself. */
  goesOn(): boolean {
    return this.getRestCount() > 0 && this.hasMapRoom();
  }

  isAdvanced(): boolean {
    return GameData.profile.elfTreasureLevel >= ElfTreasureData.ADVANCED;
  }
}
