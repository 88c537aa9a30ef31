/*
 * Wires the panel of a single dream to the commands and services around it. On opening, a context
 * that asks for the awards leads straight on to them, otherwise the service checks the dream's
 * letter. Notices about quests redraw the stages, while a result or a path takes the panel away
 * without the dream list that a normal close brings up.
 */
import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DreamContext } from '@/model/meta/quests/DreamContext';
import { DreamInfo } from '@/model/meta/quests/DreamInfo';
import { QuestsDreamService } from '@/model/service/common/quests/QuestsDreamService';
import { AbstractFullPopupMediator } from '@/view';
import {
  QuestsDreamInfoAwardCmd,
  QuestsDreamInfoCmd,
  QuestsDreamInfoListCmd,
  type QuestsDreamInfoPanelCmd,
} from '../commands';
import type { QuestsDreamInfoPanelView } from './QuestsDreamInfoPanelView';

const RULE = 2403;

export class QuestsDreamInfoPanelViewMediator extends AbstractFullPopupMediator<
  QuestsDreamInfoPanelView,
  QuestsDreamInfoPanelCmd
> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { dreamInfo } = view;
    const service = this.getService(QuestsDreamService);
    view.on('QEUSTS_SELECT_STATE', this, this.openStage);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.awardBtn.on('click', this, this.openAwards);
    // One or the other, so the letter check doesn't run while the awards are being opened on top.
    if (this.command.context.subType === DreamContext.WITH_AWARDS) this.openAwards();
    else service.checkDreamLetter(dreamInfo);
    // Runs in both cases above; a dream at STATUS_RETURNED or beyond isn't reported.
    if (dreamInfo.status < DreamInfo.STATUS_RETURNED) service.updataDreamInfoStatus(dreamInfo.templateId);
  }

  override listNotify(): void {
    super.listNotify();
    const check = () => this.view.checkStageStatus();
    this.onNotify('QUESTS_DREAM_INFO_UPDATE_LIST', check);
    this.onNotify('DREAM_UPDATE_QUEST', check);
    // Removes the mediator directly, since closeHandler would also start QuestsDreamInfoCmd and
    // put the list in the way.
    this.onNotify('DREAM_RESULT', () => this.removeMediator(this));
    this.onNotify('DREAM_PATH', () => this.removeMediator(this));
  }

  /** The way back leads to all dreams. */
  override closeHandler(event?: unknown): void {
    super.closeHandler(event);
    QuestsDreamInfoCmd.start();
  }

  private openStage(stageId: number): void {
    // The id must have an entry in dreamStageMap: the lookup isn't guarded and would throw.
    if (GameData.questsDreamData.dreamStageMap[stageId].isKnown()) QuestsDreamInfoListCmd.start(stageId);
    else TipsView.showAlert('尚未解鎖該劇情');
  }

  private openAwards(): void {
    QuestsDreamInfoAwardCmd.start(this.view.dreamInfoId);
  }
}
