import { TipsView } from '@/core/ui';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { ApexService } from '@/model/service/activity/tournament/ApexService';
import { ApexCmd, ApexWarriorPreviewCmd } from '../../../commands';
import { PartnerRecruitViewMediator } from '../../partner/PartnerRecruitViewMediator';

export class ApexRecruitViewMediator extends PartnerRecruitViewMediator {
  protected readonly service = this.getService(ApexService);

  protected showTips(partner: ApexWarrior): void {
    ApexWarriorPreviewCmd.start(partner);
  }

  protected onFoster(): void {
    if (this.service.data.recruitedList.length) ApexCmd.start();
    else TipsView.showAlert('您和隊友還沒有招募夥伴，請先去招募夥伴吧');
  }
}
