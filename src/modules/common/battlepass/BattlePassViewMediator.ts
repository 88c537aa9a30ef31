import { TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { BattlePassService, FEATURE_PASS_QUESTS } from '@/model/service/common/achieve/BattlePassService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullTabPopupMediator } from '@/view';
import { type BattlePassCmd, BattlePassLevelBuyCmd } from '../commands';
import type { BattlePassView } from './BattlePassView';

/** The pass waits under the screens to which its quests lead. */
export class BattlePassViewMediator extends AbstractFullTabPopupMediator<BattlePassView, BattlePassCmd> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;

  override onRegister(): void {
    const { view } = this;
    view.layout();
    view.setData(GameData.battlePassData);
    view.levelHead.levelAddBtn.on('click', this, this.showQuests);
    view.levelHead.levelBuyBtn.on('click', this, this.onBuyLevel);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('BATTLE_PASS_REFRESH', this.onRefresh);
  }

  override onStartAgain(tab: Feature | undefined): void {
    this.toFront();
    if (tab && this.view.tabFeatures.includes(tab)) this.onFeatureSelected(tab);
  }

  override onReconnected(): void {
    this.view.setData(GameData.battlePassData);
  }

  private showQuests(): void {
    this.onFeatureSelected(GameData.featureData.getFeature(FEATURE_PASS_QUESTS));
  }

  private onBuyLevel(): void {
    if (this.getService(BattlePassService).checkLevelsLeft()) BattlePassLevelBuyCmd.start();
  }

  /** The awards are on the other tab, so a level that a quest has brought is told of. */
  private onRefresh(): void {
    const { battlePassData: pass } = GameData;
    const hasRisen = pass.currBattlePassLevel > 0 && pass.battlePassLevel > pass.currBattlePassLevel;
    pass.currBattlePassLevel = 0;
    if (hasRisen) TipsView.showAlert(GameResource.getResource('懸賞令升至{0}級', pass.battlePassLevel));
  }
}
