import { TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/OpenWeaponService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullTabPopupMediator } from '@/view';
import { OpenPassLevelBuyCmd, type OpenWeaponPassCmd } from '../commands';
import type { OpenWeaponPassView } from './OpenWeaponPassView';

const QUESTS = 310050302;

/** The pass waits under the screens to which its quests lead. */
export class OpenWeaponPassViewMediator extends AbstractFullTabPopupMediator<OpenWeaponPassView, OpenWeaponPassCmd> {
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;

  override onRegister(): void {
    const { view } = this;
    view.layout();
    view.setData(GameData.openWeaponData);
    view.levelHead.levelAddBtn.on('click', this, () => this.onFeatureSelected(GameData.featureData.getFeature(QUESTS)));
    view.levelHead.levelBuyBtn.on('click', this, this.onBuyLevel);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_PASS_REFRESH', this.onRefresh);
    this.onNotify('OPEN_WEAPON_ACTIVITY_STOP', () => this.removeMediator(this));
  }

  override onStartAgain(tab: Feature | undefined): void {
    this.toFront();
    if (tab && this.view.tabFeatures.includes(tab)) this.onFeatureSelected(tab);
  }

  override onReconnected(): void {
    this.view.setData(GameData.openWeaponData);
  }

  private onBuyLevel(): void {
    if (this.getService(OpenWeaponService).checkLevelsLeft()) OpenPassLevelBuyCmd.start();
  }

  /** The awards are on the other tab, so a level that a quest has brought is told of. */
  private onRefresh(): void {
    const { openWeaponData: hunt } = GameData;
    const hasRisen = hunt.currPassLevel > 0 && hunt.openWeaponPassLevel > hunt.currPassLevel;
    hunt.currPassLevel = 0;
    if (hasRisen) TipsView.showAlert(GameResource.getResource('懸賞令升至{0}級', hunt.openWeaponPassLevel));
  }
}
