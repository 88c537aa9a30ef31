import { PassBuyView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const HIGH_PASS = 5201;

/** What the high pass brings: the awards of the levels that come with it, and its own up to there. */
export class OpenPassBuyHighView extends PassBuyView {
  constructor() {
    const { openWeaponData: hunt } = GameData;
    const count = hunt.highLevels;
    super(
      {
        title: '天級懸賞令',
        first: {
          text: GameResource.getResource('懸賞令等級<#o>直升{0}級<#n>', count),
          awards: hunt.getPassAward(count),
        },
        second: { text: '解鎖天級懸賞令全部獎勵', awards: hunt.getPassAward(count, true) },
        money: GameConfig.getShopItemTemplate(HIGH_PASS)?.getPayItemTemplate()?.money ?? 0,
      },
      false,
    );
  }
}
