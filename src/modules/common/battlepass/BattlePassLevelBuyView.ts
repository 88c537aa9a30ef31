import { CountPopup } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { GameResource } from '@/utils/GameResource';

/** How many levels the player wants for jade, and what they bring him. */
export class BattlePassLevelBuyView extends CountPopup {
  constructor() {
    const { battlePassData: pass } = GameData;
    super({
      title: '購買等級',
      max: pass.levelsLeft,
      price: (count) => pass.getLevelPrice(count),
      text: (count) => GameResource.getResource('升至<#o>{0}級<#n>，可領取以下獎勵', pass.battlePassLevel + count),
      awards: (count) =>
        AwardItem.mergeAwardItemListSort([
          ...pass.getBattlePassAward(count),
          ...(pass.buyHigh ? pass.getBattlePassAward(count, true) : []),
        ]),
    });
  }
}
