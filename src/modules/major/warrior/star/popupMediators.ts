import type { AwakenSkillUpgradeView } from '@/component';
import { WarriorGrowthService } from '@/model/service/common/warrior/WarriorGrowthService';
import { AbstractPopupMediator } from '@/view';
import { ResultMediator } from '../ResultMediator';
import type { AwakenMaxView, AwakenUpgradeView, StarUpUpgradeView } from './results';

export class StarUpUpgradeViewMediator extends ResultMediator<StarUpUpgradeView> {
  override hideRes = true;

  override onRemove(): void {
    super.onRemove();
    this.notify('WARRIOR_STAR_UPGRADE_VIEW_CLOSE');
  }
}

export class AwakenUpgradeViewMediator extends ResultMediator<AwakenUpgradeView> {
  override hideRes = true;

  override onRemove(): void {
    const form = this.view.context.newWarrior.getForm();
    super.onRemove();
    this.notify('AWAKEN_UPGRADE_VIEW_CLOSE', form);
  }
}

export class AwakenMaxViewMediator extends ResultMediator<AwakenMaxView> {
  override hideRes = true;
  override closeOtherPopup = true;

  override onRemove(): void {
    super.onRemove();
    this.notify('AWAKEN_MAX_VIEW_CLOSE');
  }
}

export class AwakenSkillUpgradeViewMediator extends AbstractPopupMediator<AwakenSkillUpgradeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.upgradeBtn.on('click', this, () => this.getService(WarriorGrowthService).upgradeAwakenSkill(view.skill));
  }

  override onReconnected(): void {
    this.view.draw();
  }
}
