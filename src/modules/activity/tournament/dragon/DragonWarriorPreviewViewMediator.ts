/*
 * Runs the shared partner preview on the dragon service and adds nothing else.
 */
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { PartnerPreviewViewMediator } from '../partner/PartnerPreviewViewMediator';

export class DragonWarriorPreviewViewMediator extends PartnerPreviewViewMediator {
  protected readonly service = this.getService(DragonService);
}
