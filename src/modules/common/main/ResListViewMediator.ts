import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE, STAMINA } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { leaveScene } from '@/model/service/common/quests/stage';
import { EquipExploreResultBuyCmd } from '@/modules/major/commands';
import { AbstractHudMediator } from '@/view';
import type { ResListView } from './ResListView';

/** Drives the bar at the top, as a part of the main view. */
export class ResListViewMediator extends AbstractHudMediator<ResListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.refreshHead();
    view.on('E_CLICK', this, this.onItemClick);
    view.headView.on('click', this, this.onHeadClick);
    GameData.profile.onUpdate(view, view.refreshHead);
    GameData.uiStatus.onUpdate(view, view.checkLayout);
    GameData.featureData.getFeature(FeatureId.SETTINGS).onUpdate(view, view.refreshHead);
  }

  /** There he changes his head and its frame. */
  private onHeadClick(): void {
    if (leaveScene()) this.getService(FeatureService).openFeature(FeatureId.SETTINGS);
  }

  private onItemClick({ item }: { item: Item }): void {
    if (item.templateId === JADE) this.getService(FeatureService).openFeature(FeatureId.RECHARGE);
    else if (item.templateId === STAMINA) EquipExploreResultBuyCmd.start();
  }
}
