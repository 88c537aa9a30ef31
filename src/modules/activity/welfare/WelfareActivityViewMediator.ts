import { PreLoadObj } from '@/media/PreLoadObj';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import type { WelfareActivityCmd } from '../commands';
import { CommonActivityViewMediator } from '../shared/CommonActivityViewMediator';
import { pictureOf } from './MilestoneView';
import type { WelfareActivityView } from './WelfareActivityView';

export class WelfareActivityViewMediator extends CommonActivityViewMediator<WelfareActivityView, WelfareActivityCmd> {
  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
  }

  override getUIBgUrl(featureId: number): PreLoadObj | null {
    const milestone = GameData.milestoneData.all.find(({ rules }) => rules.featureId === featureId);
    return milestone ? PreLoadObj.create(pictureOf(milestone), this.view) : null;
  }
}
