/*
 * Joins the shared recruitment screen to the dragon service. Tips on a partner open his preview
 * with him as the argument, while fostering opens the strengthening hub without naming a partner.
 */
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { DragonCmd, DragonWarriorPreviewCmd } from '../../commands';
import { PartnerRecruitViewMediator } from '../partner/PartnerRecruitViewMediator';

export class DragonRecruitViewMediator extends PartnerRecruitViewMediator {
  protected readonly service = this.getService(DragonService);

  protected showTips(partner: ApexWarrior): void {
    DragonWarriorPreviewCmd.start(partner);
  }

  protected onFoster(): void {
    DragonCmd.start();
  }
}
