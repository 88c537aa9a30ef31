/*
 * Gives the popup of the score ranking the dragon service; all its behaviour comes from the shared
 * tournament mediator.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import type { DragonScoreRankView } from './DragonScoreRankView';

export class DragonScoreRankViewMediator extends TournamentPopupMediator<DragonScoreRankView> {
  protected readonly service = this.getService(DragonService);
}
