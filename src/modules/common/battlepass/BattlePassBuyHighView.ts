import { PassBuyView } from '@/component';
import { GameResource } from '@/utils/GameResource';
import { type BountyPass, priceOf } from './BountyPass';

/** What the top tier brings: the awards of the levels that come with it, and its own up to there. */
export class BattlePassBuyHighView extends PassBuyView {
  constructor(readonly pass: BountyPass) {
    const count = pass.getData().highLevels;
    const [jump, track] = pass.getHighAwards(count);
    super(
      {
        title: '天級懸賞令',
        first: {
          text: GameResource.fill('懸賞令等級<#o>直升{0}級<#n>', count),
          awards: jump,
          empty: '懸賞令已滿級',
        },
        second: { text: '解鎖天級懸賞令全部獎勵', awards: track },
        money: priceOf(pass),
      },
      false,
    );
  }
}
