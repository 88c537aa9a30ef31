import { ActivityId } from '@/conf/activity/ActivityId';
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { RevelService } from '@/model/service/activity/open/RevelService';
import { type RevelCmd, RevelUpgradeCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import type { RevelView } from './RevelView';

/** Drives the revel. A new stage shows the chosen tab anew. */
export class RevelViewMediator extends CommonActivityViewMediator<RevelView, RevelCmd> {
  override hideRes = true;
  private stage = 0;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_REVEL_PATH', this, (stage: number) => RevelUpgradeCmd.start(stage));
    this.stage = GameData.activityData.getActivity(ActivityId.REVEL)?.stage ?? 0;
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_UPDATE', this.onActivityUpdate);
    this.onNotify('ACTIVITY_STOP', ({ data }) => data.id === ActivityId.REVEL && this.removeMediator(this));
  }

  override createTabView(): void {
    super.createTabView();
    this.seeTab();
  }

  override onNewDay(): void {
    super.onNewDay();
    this.seeTab();
  }

  private seeTab(): void {
    const { currentFeature } = this.view;
    if (currentFeature && !this.removed) this.getService(RevelService).seeRevelTab(currentFeature.id);
  }

  private onActivityUpdate({ data: { id, stage } }: Notice<'ACTIVITY_UPDATE'>): void {
    if (id !== ActivityId.REVEL || stage === this.stage || !stage) return;
    this.stage = stage;
    this.view.updateFeatureList();
    this.createTabView();
  }
}
