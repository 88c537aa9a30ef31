import { TipsView } from '@/core/ui';
import { SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import { MagicFightService } from '../MagicFightService';
import type { DebugFightBgView } from './DebugFightBgView';
import type { DebugFightPointView } from './DebugFightPointView';
import type { DebugFightWarriorEditView } from './DebugFightWarriorEditView';

/** Whose line-up stands at that side. */
export class DebugFightPointViewMediator extends AbstractPopupMediator<DebugFightPointView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_SELECT_POINT', this, this.onSelectPoint);
  }

  private onSelectPoint(pointId: number): void {
    const { attacker, defender } = GameData.debugFightData;
    const sides: [number, number] =
      this.view.side === SIDE_ATTACKER ? [pointId, defender.playerId] : [attacker.playerId, pointId];
    this.getService(MagicFightService).makeDebugFightTeam(...sides);
    this.removeMediator(this);
  }
}

/** Where they fight. */
export class DebugFightBgViewMediator extends AbstractPopupMediator<DebugFightBgView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('SELECT_BG', this, (name: string) => {
      const data = GameData.debugFightData;
      data.fightBg = name;
      data.update();
      this.removeMediator(this);
    });
  }
}

/** What one fighter is made of. */
export class DebugFightWarriorEditViewMediator extends AbstractPopupMediator<DebugFightWarriorEditView> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.rateInput.on('blur', this, this.onRateConfirm);
    view.resetBtn.on('click', this, () => view.reset());
    view.exportBtn.on('click', this, () => {
      view.save();
      view.refresh(true);
    });
    view.okBtn.on('click', this, () => {
      view.save();
      this.removeMediator(this);
    });
  }

  private onRateConfirm(): void {
    const { view } = this;
    const rate = Number(view.rateInput.text);
    if (!(rate > 0)) {
      TipsView.showAlert('非法的数值！');
      return;
    }
    view.save();
    view.warrior.attrRate = rate;
    view.refresh();
  }
}
