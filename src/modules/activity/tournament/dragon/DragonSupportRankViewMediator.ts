/*
 * Ties the shared list of guesses to the dragon service. The context of a chosen entry is passed
 * on unchanged to the support popup, which builds its view from it.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { DragonSupportCmd, type SupportContext } from '../../commands';
import { GuessListViewMediator } from '../GuessListViewMediator';
import type { DragonSupportRankView } from './DragonSupportRankView';

export class DragonSupportRankViewMediator extends GuessListViewMediator<DragonSupportRankView> {
  protected readonly service = this.getService(DragonService);

  protected openSupport(context: SupportContext): void {
    DragonSupportCmd.start(context);
  }
}
