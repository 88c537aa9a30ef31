import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CommonRuleView, TipsView } from '@/core/ui';
import type { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import { FestivalWalkService } from '@/model/service/activity/festival/FestivalWalkService';
import { openWorld } from '@/model/service/pve/pve/openWorld';
import { PveService } from '@/model/service/pve/pve/PveService';
import { GameResource } from '@/utils/GameResource';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { FestivalWalkView } from './FestivalWalkView';

const RULE = 6919;

export class FestivalWalkViewMediator extends ActivityScreenMediator<FestivalWalkView> {
  protected override get activity() {
    return this.view.activity;
  }

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.on('GESTURE_SLID', this, (walk: FestivalWalk) => this.select(walk, 0, true));
    view.receiveBtn.on('click', this, this.onReceive);
    view.pathBtn.on('click', this, this.onPath);
    view.on('FESTIVAL_WALK_SELECTED', this, (walk: FestivalWalk) => this.select(walk, 1, false));
    view.setData(GameData.festivalData.walks);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_WALK_UPDATE', () => this.view.refreshView());
  }

  private select(walk: FestivalWalk, direction: number, isSlid: boolean): void {
    this.view.selectIndex = this.view.walkList.indexOf(walk);
    this.view.setFestivalWalkData(walk, direction, isSlid);
  }

  private onReceive(): void {
    const { selected } = this.view;
    if (selected) this.getService(FestivalWalkService).receiveFestivalWalkAward(selected.templateId);
  }

  private onPath(): void {
    const scene = this.view.selected?.getTemplate().scene;
    if (!scene) return;
    if (this.getService(PveService).standsIn(scene)) {
      TipsView.showAlert('已在當前場景');
      return;
    }
    const { name } = GameConfig.getPveSceneTemplate(scene)!;
    TipsView.showBlackAlert(GameResource.fill('請手動尋路至{0}的對應地點踏青', name));
    // The map lies below the festival's hall.
    this.notify('NAVIGATE_CLICK', FeatureId.SCENE);
    openWorld();
  }
}
