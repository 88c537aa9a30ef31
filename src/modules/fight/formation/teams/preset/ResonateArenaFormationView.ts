import { TeamsFormationView } from './TeamsFormationView';

/** The two teams with which the player climbs 登仙臺. */
export class ResonateArenaFormationView extends TeamsFormationView {
  constructor(formationType: number) {
    super(formationType, false);
  }
}
