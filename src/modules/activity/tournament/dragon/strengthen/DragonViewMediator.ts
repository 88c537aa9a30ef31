/*
 * Gives the shared strengthening hub the dragon service and types its argument by the dragon
 * command.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import type { DragonCmd } from '../../../commands';
import { PartnerHubViewMediator } from '../../partner/PartnerHubViewMediator';

export class DragonViewMediator extends PartnerHubViewMediator<DragonCmd> {
  protected readonly service = this.getService(DragonService);
}
