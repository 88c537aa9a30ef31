/*
 * Runs a talk from its opening to what follows it. While it is open it holds the popup flag in
 * `talks` and closes on a finished drama, a maze fight, a break or, for rumours, the daily reset.
 * The view leaves the chosen answer in its context, and `onRemove` reads it there to tell a
 * declined talk from a finished one. A talk that was broken off skips all of that and does not
 * call up the next one.
 */
import { Tooltip } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { DialogueTemplate } from '@/conf/pve/DialogueTemplate';
import type { Command, Mediator } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractPopupMediator, GameApp } from '@/view';
import type { DialogueView } from './DialogueView';
import { talks } from './talks';

const CLICK_SKIP_DRAMA = 10;

declare module '@/core/mvc' {
  interface Notifications {
    CHANGE_DIALOGUE_VISIBLE: boolean;
    /** The screen that has opened. */
    DIALOGUE_CREATE: Mediator;
    DIALOGUE_LEFT: DialogueContext;
    MAZE_FIGHT_NOTIFY: undefined;
    PVE_SCENE_ROLE_UNLOCK: undefined;
  }
}

export class DialogueViewMediator extends AbstractPopupMediator<DialogueView> {
  private isBrokenOff = false;

  constructor(view: DialogueView, command?: Command) {
    super(view, command);
    // Set after `super`, so that these values replace those the base class has given.
    Object.assign(this, {
      closeWhenPopup: false,
      closeOtherPopup: false,
      closeWhenClean: false,
      closeWhenScene: false,
      closeWhenFullPopup: false,
      closeWhenDialogueCreate: false,
      closeWhenDramaCreate: false,
      hideChat: false,
      hideSurface: false,
      hidePveSceneContent: false,
      hideNavigator: true,
      lockPvePoint: true,
      lockMazePoint: true,
      hideItemUse: true,
      hideActivityPrompt: true,
      // The two who talk have the scene to themselves.
      hideRes: true,
      hideMap: true,
      hideQuests: true,
      hideBranchQuest: true,
      hideLeftFeature: true,
      hideRightFeature: true,
      hideNoticeFeature: true,
      hideFeatureForeshow: true,
      hidePlotArea: true,
      hidePrompt: true,
      hideGuaji: true,
    });
  }

  override onRegister(): void {
    const { view } = this;
    GameData.uiStatus.onLinkCloseView = view;
    super.onRegister();
    talks.began(UIStatus.POPUP_FLAG_DIALOGUE);
    Tooltip.getInstance().hideTip();
    if (this.template?.swidthScene()) this.notify('DIALOGUE_CREATE', this);
    view.on('E_DIALOGUE_CANCEL', this, () => this.notify('PVE_SCENE_ROLE_UNLOCK'));
    view.on('E_SKIP_DRAMA', this, this.logSkip);
    // Comes after the listeners: a talk without a single line to say fires 'CLOSE' within this
    // very call.
    view.start();
    DateUtil.onDaily(this, this.onDaily);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAZE_FIGHT_NOTIFY', this.close);
    this.onNotify('DRAMA_FINISHED', this.close);
    this.onNotify('CHANGE_DIALOGUE_VISIBLE', ({ data }) => this.setVisible(data));
    talks.onBreak(this, () => {
      // Has to be set before closing, because `onRemove` reads it to leave out the outcome.
      this.isBrokenOff = true;
      this.close();
    });
  }

  /** Whoever talks stays until he has said his piece. */
  override onNavigateClick(): void {}

  override onRemove(): void {
    const { context } = this.view;
    // Another view may have put itself here in the meantime, and its entry must stay.
    if (GameData.uiStatus.onLinkCloseView === this.view) GameData.uiStatus.onLinkCloseView = null;
    talks.ended(this, UIStatus.POPUP_FLAG_DIALOGUE);
    super.onRemove();
    // What comes next finds the talk gone.
    GameApp.getInstance().checkCoverLayer(this.view);
    if (this.isBrokenOff) return;
    // Only a chosen answer fills `params`. A talk that ran to its end without one takes the other
    // branch and counts as finished.
    if (context.params?.type === 'cancel') {
      GameData.questsData.dialogue = null;
      context.quests?.decline();
      this.notify('DIALOGUE_LEFT', context);
      // Finished without the callback, so a declined talk never reaches `finishDialogue`.
      talks.finish(context);
    } else talks.finish(context, () => this.getService(QuestsStoryService).finishDialogue(context));
    this.getService(DeliveryGiftService).checkDeliveryGiftSoon();
    // Last of all, when the outcome of this talk has been handed over.
    talks.next();
  }

  private get template(): DialogueTemplate | null {
    // The first dialogue speaks for the whole talk, even when several follow one another.
    return GameConfig.getDialogueTemplate(this.view.context.dialogues[0]);
  }

  private close(): void {
    this.removeMediator(this);
  }

  private logSkip(): void {
    // The id is read when the player skips, and without a running drama nothing is logged.
    const id = GameData.dramaData.drama?.id;
    if (id) this.getService(ProfileService).logProfileClick(CLICK_SKIP_DRAMA, id, String(id));
  }

  private onDaily(): void {
    if (this.template?.dialogueType !== DialogueTemplate.TYPE_RUMOUR) return;
    this.close();
    TipsView.showAlert('傳聞已重置');
  }
}
