import { TextureUtil } from '@/component/layout/TextureUtil';
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { Facade } from '@/core/mvc';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { RevelCmd } from '@/modules/activity/commands';
import { FeatureButton } from './FeatureButton';
import { RevelButtonView } from './RevelButtonView';

/** Of the plate that parts the button from the cards or the picture below it. */
const RIM = 4;

declare module '@/core/mvc' {
  interface Notifications {
    REVEL_QUESTS_FC_UPDATE: undefined;
  }
}

/** The place of the revel's button on a page. The button is there while the revel is at one of the page's stages. */
export class RevelCorner extends View {
  private revelBtn: RevelButtonView | null = null;

  constructor(private readonly stages: readonly number[]) {
    super();
    this.size(FeatureButton.WIDTH, FeatureButton.HEIGHT);
    GameData.activityData.onUpdate(this, this.refreshRevel);
    GameData.featureData.getFeature(FeatureId.REVEL_QUESTS).onUpdate(this, this.refreshRevel);
    Facade.addNotify('REVEL_QUESTS_FC_UPDATE', this, this.refreshRevel);
    Facade.addNotify('REVEL_QUESTS_LIST_UPDATE', this, this.refreshRevel);
    this.on('E_OPEN_REVEL', this, this.openRevel);
    this.refreshRevel();
  }

  private refreshRevel(): void {
    const activity = GameData.activityData.getActivity(ActivityId.REVEL);
    follow(this, activity, this.refreshRevel);
    const isOn = !!activity?.isRunning() && GameData.featureData.isFeatureOpen(FeatureId.REVEL_QUESTS);
    this.graphics.clear();
    if (isOn && this.stages.includes(activity!.stage)) {
      TextureUtil.drawSkin(this.graphics, 'plate', -RIM, -RIM, this.width + 2 * RIM, this.height + 2 * RIM);
      this.revelBtn ??= this.addChild(new RevelButtonView());
      this.revelBtn.refresh();
      return;
    }
    this.revelBtn?.destroy();
    this.revelBtn = null;
  }

  private openRevel(): void {
    if (GameData.activityData.isActivityRunning(ActivityId.REVEL)) RevelCmd.start();
  }
}
