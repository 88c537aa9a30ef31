import { ALONE, FightResultInfoWinView, LOWER, UPPER } from './FightResultInfoWinView';

/** What stands in a clan's forest falls to many fights. */
export class FightResultClanForestView extends FightResultInfoWinView {
  protected override drawDetails(): void {
    const { hurt = 0 } = this.result;
    if (this.record.defender.hp <= 0) {
      this.drawInfo(ALONE, '恭喜您，本次造成了<#o>{0}<#n>傷害，並造成了擊殺', hurt);
      return;
    }
    this.drawInfo(UPPER, '恭喜您，本次造成了<#o>{0}<#n>傷害', hurt);
    this.drawInfo(LOWER, '提升傷害可獲得更多秘境積分');
  }
}
