import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { COMMON_POOL, MEET_POOL, NEW_POOL, RELATION_POOL } from '@/model/meta/summon/WarriorLottery';
import type { TabContext } from '@/model/meta/TabContext';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { groundOf } from '@/model/service/common/summon/WarriorLotteryService';
import { PreLoadObj } from '@/utils/PreLoadObj';
import { AbstractFullTabPopupMediator } from '@/view';
import { CarrySwordCmd, type PoolChoice, type WarriorLotteryEnterCmd } from '../commands';
import type { WarriorLotteryEnterView } from './WarriorLotteryEnterView';

const POOL_OF_TAB: Record<number, number> = { [FeatureId.SUMMON_NEW]: NEW_POOL, [FeatureId.SUMMON_MEET]: MEET_POOL };

export class WarriorLotteryEnterViewMediator extends AbstractFullTabPopupMediator<
  WarriorLotteryEnterView,
  WarriorLotteryEnterCmd
> {
  private choice: PoolChoice = this.command.context?.data ?? {};

  protected override get pageContext(): PoolChoice {
    return this.choice;
  }

  override onRegister(): void {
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
    const inner = this.choice.innerFeatureId === FeatureId.SUMMON_RELATION ? RELATION_POOL : COMMON_POOL;
    return PreLoadObj.create(groundOf(POOL_OF_TAB[featureId] ?? inner), this.view);
  }

  private leaveClosedPool(): void {
    const { currentFeature, tabFeatures } = this.view;
    if (currentFeature?.open) return;
    const next = tabFeatures.find((tab) => this.hasPage(tab));
    if (next) this.onFeatureSelected(next);
    else this.closeHandler();
  }
}
