import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractPopupMediator } from '@/view';
import type { TalentResultView } from './TalentResultView';

export class TalentResultViewMediator extends AbstractPopupMediator<TalentResultView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('SWITCH_WARRIOR', this, this.onSwitchWarrior);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TALENT_VIEW_CLOSE', () => this.closeHandler());
  }

  override onRemove(): void {
    GameData.warriorData.talentOperateTime = 0;
    super.onRemove();
    this.notify('TALENT_RESULT_VIEW_CLOSE');
  }

  private onSwitchWarrior(warrior: Warrior): void {
    if (warrior !== this.view.talentSkill.warrior) this.closeHandler();
  }
}
