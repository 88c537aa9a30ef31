import { CommonRuleView } from '@/core/ui';
import type { FishGround } from '@/model/meta/career/FishGround';
import { GameData } from '@/model/meta/GameData';
import { FisherService } from '@/model/service/common/career/FisherService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { FisherGroundPhotoCmd } from '../../commands';
import type { CareerGroundView } from '../CareerGroundView';
import { walkTo } from '../walkTo';
import { askBelowLevel } from './askBelowLevel';
import { FISHER } from './fisher';

const GROUND_GUIDE = 17105;
const DAILY_TIP = 'LOCAL_FISHER_DAILY_TIP';

export class FisherGroundViewMediator extends AbstractPopupMediator<CareerGroundView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('OPEN_FISH_GROUND', this, this.openGround);
    view.on('OPEN_FISH_PHOTO', this, (ground: FishGround) => FisherGroundPhotoCmd.start(ground));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(FISHER.rule));
    view.setData(GameData.careerData.fisherInfo.fishGroundList);
    this.endReminder(DAILY_TIP, () => this.getService(FisherService).checkFisherTip());
  }

  private openGround(ground: FishGround): void {
    this.getService(ProfileService).finishGuide(GROUND_GUIDE);
    askBelowLevel(ground, '前往', () => walkTo(ground.getTemplate().pointId));
  }
}
