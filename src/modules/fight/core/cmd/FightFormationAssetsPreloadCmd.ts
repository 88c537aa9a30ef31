import { SIDE_ATTACKER, SIDE_DEFENDER } from '@/model/meta/fight/FightFormation';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractCmd } from './AbstractCmd';

/** The fighters of the next wave are loaded. */
export class FightFormationAssetsPreloadCmd extends AbstractCmd {
  /** The wave that has just ended, from 1; so the next one's place in the lists. */
  wave = 0;

  override run(): void {
    const { attackerTeam, defenderTeam, quickEndMode } = this.view.record;
    if (quickEndMode) return;
    const own = attackerTeam?.formationList[this.wave];
    const others = defenderTeam?.formationList[this.wave];
    if (own) AssetsUtil.preLoadFightFormation(own, SIDE_ATTACKER);
    if (others) AssetsUtil.preLoadFightFormation(others, SIDE_DEFENDER);
  }
}
