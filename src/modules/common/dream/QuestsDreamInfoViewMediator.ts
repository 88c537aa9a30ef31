/*
 * Joins the dream screen to the commands behind its buttons. The taps act on whatever dream the
 * view holds in selectDream at that moment, so choosing a cell needs nothing more from here than
 * passing the event on to the view.
 */
import { CommonRuleView, TipsView } from '@/core/ui';
import { DreamContext } from '@/model/meta/quests/DreamContext';
import { AbstractFullPopupMediator } from '@/view';
import { QuestsDreamInfoAwardCmd, type QuestsDreamInfoCmd, QuestsDreamInfoPanelCmd } from '../commands';
import type { QuestsDreamInfoView } from './QuestsDreamInfoView';

const RULE = 2401;

export class QuestsDreamInfoViewMediator extends AbstractFullPopupMediator<QuestsDreamInfoView, QuestsDreamInfoCmd> {
  /** It would lie on the dream's poem. */
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.recallBtn.on('click', this, this.recall);
    view.awardBtn.on('click', this, this.openAwards);
    view.on('CHANGE_SELECT', view, view.changeSelect);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    // A first start takes the same way as a repeated one, so WITH_AWARDS opens the awards in both.
    // It reads selectDream, which the view must have set by then.
    this.onStartAgain(this.command.context);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DREAM_RESULT', () => this.closeHandler());
  }

  override onStartAgain(subType?: number): void {
    if (subType === DreamContext.WITH_AWARDS) this.openAwards();
  }

  /** The dreams have lost their marks with the old data. */
  override onReconnected(): void {
    // Goes by the id, not the old object, so that the dream is looked up again in the current
    // data.
    this.view.changeSelect(this.view.selectDream.templateId);
  }

  private recall(): void {
    const dream = this.view.selectDream;
    if (!dream.getTemplate().open) return;
    if (dream.isUnlocked()) QuestsDreamInfoPanelCmd.start(new DreamContext(dream.templateId));
    else TipsView.showAlert('前置任務未完成');
  }

  private openAwards(): void {
    QuestsDreamInfoAwardCmd.start(this.view.selectDream.templateId);
  }
}
