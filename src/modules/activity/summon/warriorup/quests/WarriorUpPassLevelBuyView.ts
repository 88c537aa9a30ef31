import { CountPopup } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { JADE } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { LEVEL_PRICE } from '@/model/service/activity/summon/WarriorUpService';
import { GameResource } from '@/utils/GameResource';

/** How many levels of the pass the player wants for jade, and what they bring him. */
export class WarriorUpPassLevelBuyView extends CountPopup {
  constructor(readonly upType: WarriorUpType) {
    super({
      title: '購買等級',
      of: upType,
      max: () => upType.maxPassLevel - upType.passLevel,
      price: (count) => ({ id: JADE, num: count * ConstantTemplate.getIntValue(LEVEL_PRICE) }),
      text: (count) => GameResource.fill('升至<#o>{0}級<#n>，可領取以下獎勵', upType.passLevel + count),
      awards: (count) =>
        AwardItem.mergeAwardItemListSort([
          ...upType.getPassAward(count, false),
          ...(upType.buyHighPass ? upType.getPassAward(count, true) : []),
        ]),
    });
  }
}
