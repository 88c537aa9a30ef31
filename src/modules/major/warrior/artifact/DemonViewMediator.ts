import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { DemonService } from '@/model/service/pve/pve/DemonService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { DemonDetailCmd } from '../../commands';
import type { DemonView } from './DemonView';

const RULE = 2901;

export class DemonViewMediator extends AbstractPopupMediator<DemonView> {
  private readonly demons = this.getService(DemonService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.on('CHALLENGE_BTN_CLICK', this, (boss: DemonBoss) => DemonDetailCmd.start(boss));
    view.on('STORM_BTN_CLICK', this, this.onForce);
    view.addChallengeBtn.on('click', this, this.onBuy);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    this.checkTarget();
  }

  override onRemove(): void {
    GameData.demonData.targetBoss = null;
    super.onRemove();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DEMON_BOSS_UPDATE', () => this.view.fill());
  }

  private checkTarget(): void {
    const { targetBoss } = GameData.demonData;
    if (!targetBoss || targetBoss.isAlive() || this.view.forcedAttacks.getValue() > 0) return;
    TipsView.showAlert(GameResource.getResource('{0}已被擊殺，少俠晚來一步', targetBoss.getTemplate().name));
  }

  /** Nothing waits for what is bought here. */
  private onBuy(): void {
    GameData.demonData.forceTemplateId = 0;
    this.demons.buyCdCount(this.view.forcedAttacks);
  }

  /** A part that the player has, or could have, is not worth a forced attack while others are missing. */
  private onForce(boss: DemonBoss): void {
    const part = boss.getSuitPart();
    const attack = () => this.demons.forceAttack(boss.templateId);
    if (!part?.activatable && !(part?.activated && GameData.demonData.hasUnactivatedDemon)) {
      attack();
      return;
    }
    const text = part.activated
      ? '本關卡掉落的<#o>仙器圖鑒已啟動<#n><br>（建議選擇其他關卡）'
      : '本關卡掉落的<#g>仙器圖鑒可啟動<#n><br>（建議選擇其他關卡）';
    const question = new AlertContext(text, attack, null, 'center');
    AlertView.confirm(Object.assign(question, { yesLabel: '繼續強攻', cancelLabel: '我再想想', singleton: true }));
  }
}
