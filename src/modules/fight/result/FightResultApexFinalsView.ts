import { GameData } from '@/model/meta/GameData';
import { ALONE } from './FightResultInfoWinView';
import { FightResultTournamentView } from './FightResultTournamentView';

const WON = '恭喜您，在本局中成功戰勝<#ff9c27>{0}<#n>';
const LOST = '很遺憾，在本局中您落敗於<#ff9c27>{0}<#n>';

/** A fight of the finals, in which the player may have stood on either side. */
export class FightResultApexFinalsView extends FightResultTournamentView {
  protected override readonly mergesAwards = false;

  protected override draw(): void {
    super.draw();
    const { attacker, defender } = this.record;
    const opponent = defender.playerId === GameData.profile.id ? attacker : defender;
    this.replayBtn.visible = false;
    this.drawInfo(ALONE, this.win ? WON : LOST, opponent.name);
  }
}
