/*
 * Opens the milestone screen on a tab where something waits and answers its events. A claim goes
 * to the service by the template id, while a milestone not yet reached sends the player to the
 * place where its progress is made. `CARRY_SWORD_UPDATE` rebuilds the screen.
 */
import type { ButtonTabData } from '@/component';
import { GameData } from '@/model/meta/GameData';
import { BY_SUMMONS, type CarrySword, type CarrySwordTab } from '@/model/meta/summon/CarrySword';
import { CarrySwordService } from '@/model/service/common/summon/CarrySwordService';
import { RecommendCmd, VipCmd } from '@/modules/common/commands';
import { PartnerCmd } from '@/modules/major/commands';
import { WarriorLotteryEnterCmd } from '../../commands';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { CarrySwordView } from './CarrySwordView';

export class CarrySwordViewMediator extends ActivityScreenMediator<CarrySwordView> {
  override closeWhenPopup = false;
  override hideRes = true;
  override hideHead = true;

  protected override get activity() {
    return this.view.activity;
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    // Fills the tabs for the first time, which creating the view does not do.
    view.rebuild(true);
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<CarrySwordTab>) => view.selectTab(tab));
    view.on('CARRY_SWORD_RECEIVE', this, this.onReceive);
    view.on('CARRY_SWORD_PATH', this, this.onPath);
    view.on('CARRY_SWORD_ACTIVE', this, () => PartnerCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    // Doesn't look for a waiting award, so the screen returns to its first tab.
    this.onNotify('CARRY_SWORD_UPDATE', () => this.view.rebuild(false));
  }

  private onReceive({ templateId }: CarrySword): void {
    this.getService(CarrySwordService).receiveCarrySwordAward(templateId);
  }

  private onPath(milestone: CarrySword): void {
    if (milestone.getTemplate().type === BY_SUMMONS) {
      // This screen closes before the summon screen starts; the two payment screens below open
      // without closing it.
      this.closeHandler();
      WarriorLotteryEnterCmd.start();
    } else if (GameData.recommendData.hasRecommend()) RecommendCmd.start();
    else VipCmd.start();
  }
}
