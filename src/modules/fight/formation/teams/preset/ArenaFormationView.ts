import { GameConfig } from '@/conf/GameConfig';
import { TeamsFormationView } from './TeamsFormationView';

const FIGHT_TYPE = 19;

/** The three teams that defend the player's rank between the servers, and with which he attacks. */
export class ArenaFormationView extends TeamsFormationView {
  constructor(formationType: number) {
    super(formationType, true);
    this.showElf &&= !!GameConfig.getFightTypeTemplate(FIGHT_TYPE)?.posElf;
  }
}
