import { CountPopup } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

/** How many levels the player wants for jade, and what they bring him. */
export class OpenPassLevelBuyView extends CountPopup {
  constructor() {
    const { openWeaponData: hunt } = GameData;
    super({
      title: '購買等級',
      max: hunt.levelsLeft,
      price: (count) => hunt.getLevelPrice(count),
      text: (count) => GameResource.getResource('升至<#o>{0}級<#n>，可領取以下獎勵', hunt.openWeaponPassLevel + count),
      awards: (count) => hunt.getPassAward(count),
    });
  }
}
