import { GuideView } from '@/core/ui';
import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { PveSceneService } from '@/model/service/pve/pve/PveSceneService';
import { AbstractPopupMediator, GameApp } from '@/view';
import type { MajorUpgradeView } from './MajorUpgradeView';

/** The end of a fight, the story and the next level-up all wait for this popup, however it goes. */
export class MajorUpgradeViewMediator extends AbstractPopupMediator<MajorUpgradeView> {
  override closeOtherPopup = false;
  // He may rise while the next scene is on its way, which must not close it unseen.
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;
  override closeWhenNavigateSelect = false;
  override hidePveSceneContent = false;

  private isLoggedOut = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('LOGOUT', () => {
      this.isLoggedOut = true;
      this.closeHandler();
    });
  }

  override onRemove(): void {
    const { handler } = this.view.data;
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_LEVEL_UP);
    GameData.warriorData.showLevelUpgrade = false;
    super.onRemove();
    if (this.isLoggedOut) return;
    this.getService(WarriorService).checkShowLevelUpgrade();
    this.getService(PveSceneService).checkPveClearance();
    if (handler) runCallback(handler);
    else this.goOnWithStory();
    this.getService(ProfileService).updateProfileFc();
    GuideView.check(false);
  }

  private goOnWithStory(): void {
    // The story waits for him in its scene. What the level has opened he may want to try where he is.
    const { pveSceneExit, hasPopup } = GameApp.getInstance();
    if (!pveSceneExit || hasPopup) this.getService(FeatureService).checkNewFeatureEject(false);
    this.getService(QuestsStoryService).checkQuestsAndDrama();
  }
}
