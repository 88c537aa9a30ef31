import { GameData } from '@/model/meta/GameData';
import { FightResultNextViewMediator } from './FightResultNextViewMediator';

/** On to the next floor of the trial tower. */
export class FightResultTrialTowerViewMediator extends FightResultNextViewMediator {
  protected readonly autoEvent = 'E_TRIAL_TOWER_AUTO';

  protected stopAuto(): void {
    GameData.trialData.autoStartNext = false;
  }
}
