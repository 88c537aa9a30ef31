import { GameData } from '@/model/meta/GameData';
import type { TournamentData } from '@/model/meta/tournament/TournamentData';
import { ALONE } from './FightResultInfoWinView';
import { FightResultTournamentView } from './FightResultTournamentView';

const WON = '恭喜您，在本局中成功戰勝<#ff9c27>{0}<#n>';
const LOST = '很遺憾，在本局中您落敗於<#ff9c27>{0}<#n>';
const WATCHED = '<#ff9c27>{0}<#n>在本局中戰勝<#ff9c27>{1}<#n>';

/** A fight of the finals, in which the player may have stood on either side, or have looked on. */
export class FightResultApexFinalsView extends FightResultTournamentView {
  protected override readonly mergesAwards = false;

  protected get data(): TournamentData {
    return GameData.apexData;
  }

  protected override draw(): void {
    super.draw();
    const { win } = this;
    const { attacker, defender } = this.record;
    const own = [GameData.profile.id, this.data.ownId];
    const rival = own.includes(defender.playerId) ? attacker : own.includes(attacker.playerId) ? defender : null;
    const [winner, loser] = win ? [attacker, defender] : [defender, attacker];
    this.replayBtn.visible = false;
    if (rival) this.drawInfo(ALONE, win ? WON : LOST, rival.name);
    else this.drawInfo(ALONE, WATCHED, winner.name, loser.name);
  }
}
