import { RoleBonesView } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameData } from '@/model/meta/GameData';
import { RESET_RANGE } from '@/model/service/common/summon/WarriorLotteryService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractPopupMediator } from '@/view';
import { type RecruitContext, WarriorRecruitCmd, WarriorResetLearnCmd } from '../../commands';
import { ORANGE, type WarriorRecruitView } from './WarriorRecruitView';

declare module '@/core/mvc' {
  interface Notifications {
    WARRIOR_RECRUIT_VIEW_CHANGE_AVAILABLE: boolean;
  }
}

export class WarriorRecruitViewMediator extends AbstractPopupMediator<WarriorRecruitView, WarriorRecruitCmd> {
  override hideRes = true;
  override hideHead = true;
  override hideTopChat = true;
  override closeOtherPopup = false;

  /** Those who have joined meanwhile. Each gets his show, and whatever waits for its end goes on. */
  private waiting: RecruitContext[] = [];

  override onRegister(): void {
    super.onRegister();
    this.view.on(RoleBonesView.E_CLOSE, this, this.closeHandler);
    this.notify('WARRIOR_RECRUIT_VIEW_CHANGE_AVAILABLE', true);
  }

  override onStartAgain(context: RecruitContext): void {
    this.waiting.push(context);
  }

  override onRemove(): void {
    this.notify('WARRIOR_RECRUIT_VIEW_CHANGE_AVAILABLE', false);
    GameData.warriorData.showRecruit = false;
    if (GameData.inited || GameData.reconnect) this.goOn();
    super.onRemove();
  }

  private goOn(): void {
    const { warriorData, profile } = GameData;
    warriorData.showRecruit = this.waiting.length > 0;
    for (const { warriorId, handler, boneMode, formId, showReset } of this.waiting) {
      WarriorRecruitCmd.start(warriorId, handler, boneMode, formId, showReset);
    }
    if (this.waiting.length) return;
    this.getService(WarriorService).checkShowLevelUpgrade();
    if (!this.command.context.showReset || profile.simpleData.showResetWarrior) return;
    const { key: from, value: below } = ConstantTemplate.getKeyValue(RESET_RANGE);
    const count = warriorData.getRecruitedWarriorNumByColor(ORANGE);
    if (count >= from && count < below) WarriorResetLearnCmd.start();
  }
}
