import { PassBuyView } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { AwardItem } from '@/conf/item/AwardItem';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { GameResource } from '@/utils/GameResource';

const HIGH_LEVELS = 6204;

/** What the high pass brings: levels with their awards, and its own track. */
export class WarriorUpPassBuyHighView extends PassBuyView {
  constructor(readonly upType: WarriorUpType) {
    const count = ConstantTemplate.getIntValue(HIGH_LEVELS);
    const jump = [...upType.getPassAward(count, false), ...upType.getPassAward(count, true)];
    super(
      {
        title: '天級通行令',
        first: {
          text: GameResource.fill('通行令等級<#o>提升{0}級<#n>', count),
          awards: AwardItem.mergeAwardItemListSort(jump, true),
          empty: '基礎獎勵已全部領完',
        },
        second: { text: '解鎖天級通行令全部獎勵', awards: upType.getAwardByLevel(upType.passLevel + count, true) },
        money: upType.getWarriorUpPassTemplate()?.getHighPrice() ?? 0,
      },
      false,
    );
  }
}
