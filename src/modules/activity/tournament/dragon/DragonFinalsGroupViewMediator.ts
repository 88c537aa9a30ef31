/*
 * Gives the shared mediator of the finals the dragon service to work with, and ties it to the
 * dragon page by type.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { FinalsGroupViewMediator } from '../FinalsGroupViewMediator';
import type { DragonFinalsGroupView } from './DragonFinalsGroupView';

export class DragonFinalsGroupViewMediator extends FinalsGroupViewMediator<DragonFinalsGroupView> {
  protected readonly service = this.getService(DragonService);
}
