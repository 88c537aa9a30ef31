/*
 * Gives the shared worship mediator the dragon service and ties it to the dragon view by type.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { WorshipViewMediator } from '../WorshipViewMediator';
import type { DragonWorshipView } from './DragonWorshipView';

export class DragonWorshipViewMediator extends WorshipViewMediator<DragonWorshipView> {
  protected readonly service = this.getService(DragonService);
}
