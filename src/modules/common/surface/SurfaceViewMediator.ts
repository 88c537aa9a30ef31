/*
 * Connects the view over the scene with the game's data and passes its events on. Registration
 * hands the view its prompts, features and status, which it then follows by itself; here the
 * surface flag shows or hides the whole. Quest events go straight to the quests helper, taps on
 * features and chat become service calls, commands or notifications, and guide notifications make
 * the prompts rest.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { leaveScene } from '@/model/service/common/quests/stage';
import { FeatureForeshowCmd } from '@/modules/common/commands';
import { AbstractHudMediator } from '@/view';
import { ChatTipView } from './ChatTipView';
import { QuestsBranchItemView } from './QuestsBranchItemView';
import { QuestsPathView } from './QuestsPathView';
import { SurfaceQuests } from './SurfaceQuests';
import type { SurfaceView } from './SurfaceView';

/** Drives what floats over the scene, from the start of play until the player logs out. */
export class SurfaceViewMediator extends AbstractHudMediator<SurfaceView> {
  readonly quests = new SurfaceQuests(this);

  override onRegister(): void {
    super.onRegister();
    const { quests, view } = this;
    // Play begins with the main quest, whatever was followed before a logout.
    quests.track(null);
    const { uiStatus, featureData } = GameData;
    view.setPromptData(GameData.promptData);
    view.visible = uiStatus.surfaceFlag.visible;
    view.on('OPEN_FEATURE', this, this.onOpenFeature);
    uiStatus.onUpdate(this, this.onUiStatusUpdate);
    view.on(QuestsPathView.QUESTS_PATH, quests, quests.pathQuests);
    view.setFeatureData(featureData);
    view.setPveSceneAwardFeature(featureData.getFeature(FeatureId.SCENE_AWARD));
    view.on(QuestsBranchItemView.SEE_PATH_QUEST, quests, quests.chooseBranch);
    view.on(QuestsBranchItemView.QUESTS_REFRESH_HEIGHT, null, () => view.questsBranchView.refreshQuestsList());
    view.setUiStatus(uiStatus);
    // The argument is read now, not at the event, so the feature must have been set on the view
    // before this line.
    view.on('E_PVE_SCENE_AWARD_FEATURE', this, this.onOpenFeature, [view.sceneAwardFeature]);
    view.on('E_CLICK', this, this.openFeatureForeshow);
    view.on(ChatTipView.ON_CLICK_CHAT_TIP, this, this.openChatView);
    view.on(ChatTipView.UPDATE_CHAT_TIP_POS, this, this.updateChatTipPos);
  }

  override listNotify(): void {
    super.listNotify();
    // The view keeps this state itself, so later layout checks leave the prompts hidden until
    // GUIDE_HIDE arrives.
    this.onNotify('GUIDE_STOP_PATH', () => this.view.restPrompts(true));
    this.onNotify('GUIDE_HIDE', () => this.view.restPrompts(false));
  }

  private onOpenFeature(feature: Feature): void {
    // A feature that is not open goes to the service without leaveScene being called; an open one
    // goes there only if leaveScene() agrees.
    if (!feature.open || leaveScene()) this.getService(FeatureService).openFeature(feature.id);
  }

  private onUiStatusUpdate(): void {
    this.view.visible = GameData.uiStatus.surfaceFlag.visible;
  }

  private openFeatureForeshow(): void {
    if (leaveScene()) FeatureForeshowCmd.start();
  }

  private openChatView(): void {
    this.notify('CHAT_OPEN_CHAT_VIEW');
  }

  private updateChatTipPos(shown: boolean): void {
    // The wanted state is handed over, as the default would read it from the chat's own button.
    this.view.layoutChatTipView(shown);
    this.notify('SURFACE_TURNED');
  }
}
