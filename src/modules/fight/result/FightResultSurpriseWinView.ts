import { GameConfig } from '@/conf/GameConfig';
import { ALONE, FightResultInfoWinView } from './FightResultInfoWinView';

/** A surprise on the way. */
export class FightResultSurpriseWinView extends FightResultInfoWinView {
  protected override drawDetails(): void {
    const point = GameConfig.getPvePointTemplate(this.record.defender.playerId);
    if (point) this.drawInfo(ALONE, '恭喜您戰勝<#o>{0}<#n>', point.name);
  }
}
