import { AbstractFullTabPopupMediator } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { PreLoadObj } from '@/media/PreLoadObj';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { groundOfTab } from '@/model/meta/summon/WarriorLottery';
import type { TabContext } from '@/model/meta/TabContext';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { CarrySwordCmd, type PoolChoice, type WarriorLotteryEnterCmd } from '../commands';
import type { WarriorLotteryEnterView } from './WarriorLotteryEnterView';

export class WarriorLotteryEnterViewMediator extends AbstractFullTabPopupMediator<
  WarriorLotteryEnterView,
  WarriorLotteryEnterCmd
> {
  private choice: PoolChoice = this.command.context?.data ?? {};

  protected override get pageContext(): PoolChoice {
    return this.choice;
  }

  override onRegister(): void {
    this.view.bg.skin = this.command.ground;
    super.onRegister();
    GameData.featureData.on('FEATURE_UPDATE', this, this.leaveClosedPool);
    if (this.command.context?.feature.id === FeatureId.CARRY_SWORD) CarrySwordCmd.start();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_NEW_LOTTERY_COUNT', () => this.getService(ProfileService).closeNewWarrior());
  }

  override onStartAgain(tab: TabContext<PoolChoice> | undefined): void {
    if (!tab || !this.view.tabFeatures.includes(tab.feature)) return;
    this.choice = tab.data ?? {};
    if (tab.feature === this.view.currentFeature) this.createTabView();
    else this.onFeatureSelected(tab.feature);
  }

  /** The carry sword opens over the hub, whose page stays. */
  override onFeatureSelected(feature: Feature): void {
    if (feature.id === FeatureId.CARRY_SWORD) CarrySwordCmd.start();
    else super.onFeatureSelected(feature);
  }

  override getUIBgUrl(featureId: number): PreLoadObj | null {
    return PreLoadObj.create(groundOfTab(featureId, this.choice.innerFeatureId), this.view);
  }

  private leaveClosedPool(): void {
    const { currentFeature, tabFeatures } = this.view;
    if (currentFeature?.open) return;
    const next = tabFeatures.find((tab) => this.hasPage(tab));
    if (next) this.onFeatureSelected(next);
    else this.closeHandler();
  }
}
