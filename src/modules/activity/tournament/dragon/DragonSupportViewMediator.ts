/*
 * Gives the shared support mediator the dragon service and ties it to the dragon view by type.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { SupportViewMediator } from '../SupportViewMediator';
import type { DragonSupportView } from './DragonSupportView';

export class DragonSupportViewMediator extends SupportViewMediator<DragonSupportView> {
  protected readonly service = this.getService(DragonService);
}
