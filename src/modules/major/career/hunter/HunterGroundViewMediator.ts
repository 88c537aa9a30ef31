import { CommonRuleView } from '@/core/ui';
import type { HuntGround } from '@/model/meta/career/HuntGround';
import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { HunterGroundInfoCmd } from '../../commands';
import type { CareerGroundView } from '../CareerGroundView';
import { walkTo } from '../walkTo';
import { HUNTER } from './hunter';

const GROUND_GUIDE = 17305;
const DAILY_TIP = 'LOCAL_HUNTER_DAILY_TIP';

export class HunterGroundViewMediator extends AbstractPopupMediator<CareerGroundView> {
  override onRegister(): void {
    const { view } = this;
    GameData.setLocalTipTime(DAILY_TIP);
    super.onRegister();
    view.on('OPEN_HUNT_GROUND', this, this.openGround);
    view.on('OPEN_HUNT_INFO', this, ({ templateId }: HuntGround) => HunterGroundInfoCmd.start(templateId));
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(HUNTER.rule));
    view.setData(GameData.careerData.hunterInfo.huntGroundList);
  }

  private openGround(ground: HuntGround): void {
    this.getService(ProfileService).finishGuide(GROUND_GUIDE);
    walkTo(ground.getTemplate().pointId);
  }
}
