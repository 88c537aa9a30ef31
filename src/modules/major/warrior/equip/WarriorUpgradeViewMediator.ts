import { GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { LEVEL_GUIDE, type WarriorUpgradeView } from './WarriorUpgradeView';

export class WarriorUpgradeViewMediator extends AbstractPopupMediator<WarriorUpgradeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.upgradeOne.on('click', this, () => this.upgrade(1));
    view.upgradeTen.on('click', this, () => this.upgrade(10));
    view.pathBtn.on('click', this, this.showSources);
    view.on('EXP_DAN_CLICK', this, this.feed);
    GuideView.check();
  }

  private upgrade(levels: number): void {
    const { templateId, level, exp } = this.view.warrior;
    // Experience that was stored at the protagonist's level needs no pill.
    if (!GameData.itemData.getExpDanExp() && exp < this.view.warrior.getLevelExp(level)) {
      TipsView.showAlert('經驗丹不足');
      this.showSources();
      return;
    }
    this.getService(WarriorService).upgradeWarriorLevel(templateId, levels);
    this.getService(ProfileService).finishGuide(LEVEL_GUIDE);
    GuideView.finishPathGuide();
  }

  private feed(pill: Item): void {
    const { warrior } = this.view;
    if (warrior.canUpgrade()) this.getService(WarriorService).useExpDan(warrior.templateId, pill.templateId);
    else TipsView.showAlert('夥伴等級不能超過主角等級');
  }

  private showSources(): void {
    const [smallest] = GameData.itemData.expDanList;
    if (smallest) ItemPathCmd.start(smallest.templateId);
  }
}
