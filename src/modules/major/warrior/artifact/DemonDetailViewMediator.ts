import { AlertContext, AlertView, CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DemonService } from '@/model/service/pve/pve/DemonService';
import { AbstractPopupMediator } from '@/view';
import type { DemonDetailView } from './DemonDetailView';

const RULE = 2902;

declare module '@/core/mvc' {
  interface Notifications {
    /** Whether the list of all demons shows: not while one of them does. */
    DEMON_INFO_POP_CHANGE: boolean;
  }
}

export class DemonDetailViewMediator extends AbstractPopupMediator<DemonDetailView> {
  override closeOtherPopup = false;
  override hideWhenShowVip = true;
  private readonly demons = this.getService(DemonService);

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.challengeBtn.on('click', this, this.onChallenge);
    view.stormBtn.on('click', this, this.onForce);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    this.notify('DEMON_INFO_POP_CHANGE', false);
  }

  override onRemove(): void {
    this.demons.exitDemonChannel(this.view.boss.templateId);
    this.notify('DEMON_INFO_POP_CHANGE', true);
    super.onRemove();
  }

  /** The hero walks there over the map. */
  private onChallenge(): void {
    const { templateId } = this.view.boss;
    if (!this.demons.checkChallenges()) return;
    this.closeHandler();
    this.demons.challenge(templateId);
  }

  /** A part that the player has, or could have, is not worth a forced attack while others are missing. */
  private onForce(): void {
    const { boss } = this.view;
    const part = boss.getSuitPart();
    const attack = () => this.demons.forceAttack(boss.templateId);
    if (!part?.activatable && !(part?.activated && GameData.demonData.hasUnactivatedDemon)) {
      attack();
      return;
    }
    const text = part.activated
      ? '本關卡掉落的<#o>仙器圖鑑已啟動<#n><br>（建議選擇其他關卡）'
      : '本關卡掉落的<#g>仙器圖鑑可啟動<#n><br>（建議選擇其他關卡）';
    const question = new AlertContext(text, attack, null, 'center');
    AlertView.confirm(Object.assign(question, { yesLabel: '繼續強攻', cancelLabel: '我再想想', singleton: true }));
  }
}
