/*
 * Ties a view of words without a speaker to the queue in talks. Registering hides the map and
 * raises the prelude flag. Removal gives the map back, lets go of the flag, brings the dialogue's
 * end and then calls in the next waiting talk. Two private flags steer that end: one keeps it from
 * coming twice, the other leaves it out after a break.
 */
import type { Command } from '@/core/mvc';
import { UIStatus } from '@/model/meta/UIStatus';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { AbstractPopupMediator, GameApp } from '@/view';
import { talks } from './talks';
import type { WordsView } from './WordsView';

declare module '@/core/mvc' {
  interface Notifications {
    PRELUDE_CREATE: undefined;
  }
}

/** Runs a prelude or a poem to its end, which comes once, whatever takes the words away. */
export class WordsViewMediator extends AbstractPopupMediator<WordsView> {
  private isBrokenOff = false;
  private isFinished = false;

  constructor(view: WordsView, command?: Command) {
    super(view, command);
    const hides = !view.context.showBack;
    // Assigned after super(), so these values win over whatever the base class has put there. The
    // last six follow showBack: when it is true, hides is false and they stay off.
    Object.assign(this, {
      closeWhenScene: false,
      closeWhenPopup: false,
      closeWhenFullPopup: false,
      closeOtherPopup: false,
      closeWhenClean: false,
      closeWhenDramaCreate: false,
      closeWhenDialogueCreate: false,
      closeWhenNavigateSelect: false,
      hideChat: false,
      hideRes: true,
      hideSurface: false,
      hidePveSceneContent: false,
      hideWhenShowFight: true,
      hideItemUse: true,
      hideAchieveTipWhenOpen: true,
      hideActivityPrompt: true,
      hideMap: hides,
      hideBranchQuest: hides,
      hideRightFeature: hides,
      hideLeftFeature: hides,
      hideNoticeFeature: hides,
      hideQuests: hides,
    });
  }

  override onRegister(): void {
    const { view } = this;
    const { mapView } = view.context;
    if (mapView) mapView.visible = false;
    talks.began(UIStatus.POPUP_FLAG_PRELUDE);
    view.on('HIDING', this, this.onHiding);
    this.notify('PRELUDE_CREATE');
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    talks.onBreak(this, () => {
      // Must be set before the removal, because onRemove reads it to leave out both the end and
      // the next talk.
      this.isBrokenOff = true;
      this.removeMediator(this);
    });
  }

  override onRemove(): void {
    const { context } = this.view;
    talks.ended(this, UIStatus.POPUP_FLAG_PRELUDE);
    if (context.mapView && !context.mapView.destroyed) context.mapView.visible = true;
    super.onRemove();
    GameApp.getInstance().checkCoverLayer(this.view);
    if (this.isBrokenOff) return;
    this.finish();
    talks.next();
  }

  private onHiding(): void {
    const { context } = this.view;
    context.run('preludeStartFadeOut');
    // With callBackImmediately the end comes as the hiding starts, and the finish() in onRemove
    // then returns at once.
    if (context.callBackImmediately) this.finish();
  }

  private finish(): void {
    if (this.isFinished) return;
    // Set before the end runs, so an end that leads back here does not run a second time.
    this.isFinished = true;
    const { context } = this.view;
    talks.finish(context, () => this.getService(QuestsStoryService).finishDialogue(context));
  }
}
