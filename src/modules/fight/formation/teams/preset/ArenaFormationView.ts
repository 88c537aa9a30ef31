import { TeamsFormationView } from './TeamsFormationView';

/** The three teams that defend the player's rank between the servers, and with which he attacks. */
export class ArenaFormationView extends TeamsFormationView {
  constructor(formationType: number) {
    super(formationType, true);
  }
}
