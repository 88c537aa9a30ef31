/*
 * Ties the shared preliminaries mediator to the dragon service and to the dragon popups for
 * ranking and records. The end of a preliminary fight calls the inherited pointAtMatch, on top of
 * what the base already listens to.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { DragonRecordCmd, DragonScoreRankCmd } from '../../commands';
import { PreliminaryViewMediator } from '../PreliminaryViewMediator';
import type { DragonPreView } from './DragonPreView';

export class DragonPreViewMediator extends PreliminaryViewMediator<DragonPreView> {
  protected readonly service = this.getService(DragonService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DRAGON_PRE_FIGHT_END', this.pointAtMatch);
  }

  protected openRank(): void {
    DragonScoreRankCmd.start();
  }

  protected openRecords(): void {
    DragonRecordCmd.start();
  }
}
