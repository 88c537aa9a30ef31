import { PassBuyView } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { GameResource } from '@/utils/GameResource';

/** What the top tier brings: the awards of the levels that come with it, and its own up to there. */
export class BattlePassBuyHighView extends PassBuyView {
  constructor(easing = false) {
    const { battlePassData: pass } = GameData;
    const count = pass.highLevels;
    const jump = [...pass.getBattlePassAward(count), ...pass.getBattlePassAward(count, true)];
    super(
      {
        title: '天級懸賞令',
        first: {
          text: GameResource.getResource('懸賞令等級<#o>直升{0}級<#n>', count),
          awards: AwardItem.mergeAwardItemListSort(jump, true),
          empty: '懸賞令已滿級',
        },
        second: { text: '解鎖天級懸賞令全部獎勵', awards: pass.getAwardByLevel(pass.battlePassLevel + count, true) },
        money: pass.getCurrBattlePassTemplate()?.getHighPrice() ?? 0,
      },
      easing,
    );
  }
}
