import { FeatureId } from '@/conf/feature/FeatureId';
import type { Gu } from '@/model/meta/gu/Gu';
import { GuInfoContext } from '@/model/meta/gu/GuInfoContext';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { GuService } from '@/model/service/common/gu/GuService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { GuInfoCmd } from '../../commands';
import type { GuReplaceView } from './GuReplaceView';

const GUIDE = 25007;

export class GuReplaceViewMediator extends AbstractPopupMediator<GuReplaceView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_EQUIP', this, this.onEquip);
    view.on('E_BREAK', this, this.onBreak);
    view.on('E_UPGRADE', this, this.onUpgrade);
    view.pathBtn.on('click', this, this.onPath);
  }

  private onEquip(gu: Gu): void {
    const { warrior, pos } = this.view.warriorGu;
    this.getService(ProfileService).finishGuide(GUIDE);
    this.getService(GuService).linkWarrior(warrior.templateId, [gu.templateId], pos);
  }

  private onBreak(gu: Gu): void {
    const { warrior, pos } = this.view.warriorGu;
    this.getService(GuService).breakWarrior(warrior.templateId, [gu.templateId], pos);
  }

  private onUpgrade(gu: Gu): void {
    this.closeHandler();
    GuInfoCmd.start(new GuInfoContext(gu));
  }

  /** To the gu mother, who breeds them. */
  private onPath(): void {
    this.closeHandler();
    this.getService(FeatureService).openFeature(FeatureId.GU_MOTHER);
  }
}
