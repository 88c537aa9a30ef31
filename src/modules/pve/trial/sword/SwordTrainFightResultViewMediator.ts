import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { SwordTrainService } from '@/model/service/pve/trial/SwordTrainService';
import { AbstractPopupMediator } from '@/view';
import type { SwordTrainFightResultView } from './SwordTrainFightResultView';

/** The waves that were won are lost when it closes, so nothing but the player and the end of the fight closes it. */
export class SwordTrainFightResultViewMediator extends AbstractPopupMediator<SwordTrainFightResultView> {
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenDialogueCreate = false;
  override closeWhenDramaCreate = false;
  override hideItemUse = true;

  /** As they were when the claim went out; 0 before. */
  private attemptsAtClaim = 0;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.receiveBtn.on('click', this, this.onReceive);
    view.againBtn.on('click', this, this.onAgain);
  }

  override listNotify(): void {
    super.listNotify();
    for (const end of ['SWORD_FIGHT_RESULT_CLOSE', 'FIGHT_END', 'FIGHT_ENDED'] as const) {
      this.onNotify(end, () => this.removeMediator(this));
    }
  }

  /** The waves that were won are worth a question. */
  private onAgain(): void {
    const again = () => {
      this.view.record.resultConfirm = true;
      this.removeMediator(this);
    };
    if (this.view.winWave <= 0) {
      again();
      return;
    }
    const question = new AlertContext('重新挑戰將放棄本次可領取的獎勵，是否繼續？', again, null, 'center');
    question.until = () => this.removed;
    AlertView.confirm(question);
  }

  override closeHandler(): void {
    this.view.record.resultConfirm = false;
    super.closeHandler();
  }

  /** A claim whose answer was lost shows in the attempt that it has cost. */
  override onReconnected(): void {
    if (this.attempts < this.attemptsAtClaim) this.removeMediator(this);
  }

  override onRemove(): void {
    const { record } = this.view;
    super.onRemove();
    if (GameData.fightData.fight === record) this.getService(FightService).playEnd(record);
  }

  private get attempts(): number {
    return GameData.swordData.getAttempts(this.view.stage?.type ?? 0);
  }

  private onReceive(): void {
    const { stage, winWave } = this.view;
    if (!stage || winWave <= 0) {
      TipsView.showAlert('當前沒有可領取的獎勵');
      this.removeMediator(this);
      return;
    }
    this.attemptsAtClaim ||= this.attempts;
    this.getService(SwordTrainService).receiveAward(stage.id);
  }
}
