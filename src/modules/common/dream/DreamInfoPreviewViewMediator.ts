/*
 * Keeps the list of previews up to date and leads on from it. Updates of the profile's simple data
 * and reconnecting both rebuild the list, and a feature update closes the popup if the feature is
 * no longer open. A tapped preview is passed to the detail command as the same object, so its live
 * received state goes with it.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { MAJOR_GUIDE } from '@/model/meta/quests/Quests';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { AbstractPopupMediator } from '@/view';
import { DreamInfoPreviewInfoCmd, type DreamPreview, LAST_MAJOR, QuestsLastMajorCmd } from '../commands';
import type { DreamInfoPreviewView } from './DreamInfoPreviewView';

const RULE = 2402;

export class DreamInfoPreviewViewMediator extends AbstractPopupMediator<DreamInfoPreviewView> {
  override hideWhenPopup = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_DREAM_INFO_PREVIEW_CLICK', null, (preview: DreamPreview) => DreamInfoPreviewInfoCmd.start(preview));
    view.pathBtn.on('click', this, this.goOn);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkFeature);
    GameData.profile.simpleData.onUpdate(this, this.refresh);
    this.refresh();
  }

  override onReconnected(): void {
    this.refresh();
  }

  private refresh(): void {
    this.view.setData(GameData.profile.simpleData);
  }

  /**
   * Runs on each feature update, whichever feature changed, so it asks about its own.
   */
  private checkFeature(): void {
    if (!GameData.featureData.isFeatureOpen(FeatureId.DREAM_PREVIEW)) this.closeHandler();
  }

  /** Dreams are unlocked by the main story, so that is where the way leads. */
  private goOn(): void {
    // The quest is taken once and used throughout, so that all the steps below speak of the same
    // one even if the calls between change questsData.
    const { questsData } = GameData;
    const { majorQuests } = questsData;
    const service = this.getService(QuestsPathService);
    this.closeHandler();
    // The popup is already closed here, so without a main quest the button only closes it.
    if (!majorQuests) return;
    this.endGuides(majorQuests);
    // Set before the notice, so that a listener reading lastQuests finds the same quest that the
    // notice carries.
    questsData.lastQuests = majorQuests;
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', majorQuests);
    service.stopPath();
    this.getService(QuestsStoryService).checkQuestsAndDrama();
    // The last main quest has its own command and no path. For others a path is begun only if
    // pathQuests is not already this quest, which is checked after checkQuestsAndDrama has had its
    // turn.
    if (majorQuests.templateId === LAST_MAJOR) QuestsLastMajorCmd.start();
    else if (questsData.pathQuests !== majorQuests) service.pathQuests(majorQuests.templateId);
  }

  /**
   * Ends two guides, the quest's own and the general one for main quests.
   */
  private endGuides(quests: Quests): void {
    const service = this.getService(ProfileService);
    service.finishQuestsGuide(quests);
    service.finishGuide(MAJOR_GUIDE);
  }
}
