import { type Claim, ClaimRow } from '@/component';
import type { BattlePreAwardTemplate } from '@/conf/tournament/BattlePreAwardTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

export class AreaBattleScoreAwardViewItem extends ClaimRow<BattlePreAwardTemplate> {
  protected override readonly events = { claim: 'RECEIVE_AWARD' };

  protected describe({ id, score, awardItems }: BattlePreAwardTemplate): Claim {
    const { myBattlePreScore, battleAwardPre } = GameData.battleData;
    const isReached = myBattlePreScore >= score;
    return {
      text: GameResource.fill('積分達到<#o>{0}<#n>', score),
      awards: awardItems,
      state: battleAwardPre.includes(id) ? 'received' : isReached ? 'due' : 'unreached',
      progress: isReached ? undefined : { value: myBattlePreScore, need: score },
    };
  }

  protected override alsoFollows() {
    return [GameData.battleData];
  }

  protected override payloadOf({ id }: BattlePreAwardTemplate): number {
    return id;
  }
}
