/*
 * Starts the fight of the shared match result through the dragon service, fetched only when
 * needed.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { MatchResultViewMediator } from '../match/MatchResultViewMediator';

export class DragonMatchResultViewMediator extends MatchResultViewMediator {
  protected startFight(): void {
    this.getService(DragonService).initPreFight();
  }
}
