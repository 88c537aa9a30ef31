import { ALONE, FightResultInfoWinView } from './FightResultInfoWinView';

/** A demon that was taken by force. */
export class FightResultDemonAttackWinView extends FightResultInfoWinView {
  protected override drawDetails(): void {
    if (this.win) this.drawInfo(ALONE, '恭喜你成功擊殺<#o>{0}<#n>，獲得強攻獎勵', this.record.defender.name);
  }
}
