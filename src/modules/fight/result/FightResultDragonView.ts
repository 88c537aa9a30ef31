import { LOWER, UPPER } from './FightResultInfoWinView';
import { FightResultTournamentView } from './FightResultTournamentView';

const WON = '恭喜您挑戰<#ff9c27>{0}<#n>成功<br>段位積分<#g>+{1}<#n>';
const LOST = '很遺憾，您挑戰<#ff9c27>{0}<#n>失敗<br>段位積分<#r>{1}<#n>';

/** A fight of a preliminary: what it has done to the score of the player's tier. */
export class FightResultDragonView extends FightResultTournamentView {
  protected override readonly mergesAwards = false;

  protected override draw(): void {
    super.draw();
    this.confirmBtn.visible = this.replayBtn.visible = true;
    this.awardText.skin = 'ui/fight/result/tomorrow_award.png';
    const [outcome, score] = (this.win ? WON : LOST).split('<br>');
    const values = [this.record.name, this.result.winScore ?? 0];
    this.drawInfo(UPPER, outcome, ...values);
    this.drawInfo(LOWER, score, ...values);
  }
}
