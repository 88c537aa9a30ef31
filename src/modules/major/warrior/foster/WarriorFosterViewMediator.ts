import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { FosterService } from '@/model/service/common/warrior/FosterService';
import { AbstractPopupMediator } from '@/view';
import { WarriorFcCmd, WarriorFosterResultCmd } from '../../commands';
import type { WarriorFosterView } from './WarriorFosterView';

export class WarriorFosterViewMediator extends AbstractPopupMediator<WarriorFosterView> {
  /** Whose breakthrough plays. Gift offers wait for its result, so that opens however the effect ends. */
  private breaking: Warrior | null = null;
  private readonly service = this.getService(FosterService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    GameData.warriorData.fosterShown = view.warrior;
    view.refineBtn.on('click', this, this.onRefine);
    view.autoBtn.on('click', this, this.onAuto);
    view.on('E_EXP_UPDATE', this, this.onLanded);
    view.on('E_BREACH_END', this, this.openResult);
    view.on('SWITCH_WARRIOR', this, this.onSwitchWarrior);
    view.on('CLIKC_FC_DETAIL', this, () => WarriorFcCmd.start(view.warrior));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_FOSTER_RESULT', this.onRefined);
    this.onNotify('WARRIOR_FOSTER_UPGRADE', this.onBrokeThrough);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'foster') this.setAuto(false);
    });
  }

  override onReconnected(): void {
    this.setAuto(false);
  }

  override onRemove(): void {
    GameData.warriorData.fosterShown = null;
    super.onRemove();
    if (this.breaking && GameData.inited) WarriorFosterResultCmd.start(this.breaking);
  }

  /** What the buttons say is behind the hero while an answer or its effect is on its way. */
  private get isBusy(): boolean {
    const { warrior, ballView } = this.view;
    return ballView.isPlaying || this.service.isAsked('foster', warrior.templateId);
  }

  private onRefine(): void {
    const { warrior, isAuto } = this.view;
    const limit = warrior.getNextFosterTemplate()?.levelLimit ?? 0;
    if (isAuto) TipsView.showAlert('修煉中');
    else if (this.isBusy) return;
    else if (!warrior.isFosterAllMax()) this.service.foster(warrior);
    else if (warrior.level < limit) TipsView.showAlert(`夥伴達到${limit}級可突破`);
    else this.service.fosterUpgrade(warrior);
  }

  private onAuto(): void {
    const { warrior, isAuto } = this.view;
    if (isAuto) this.setAuto(false);
    else if (warrior.isFosterAllMax()) TipsView.showAlert('五項已滿，請先突破');
    else if (!this.breaking) {
      this.setAuto(true);
      if (!this.isBusy) this.onLanded();
    }
  }

  private onLanded(): void {
    if (this.view.isAuto && !this.service.foster(this.view.warrior)) this.setAuto(false);
  }

  private setAuto(isOn: boolean): void {
    const { view } = this;
    view.isAuto = isOn;
    view.upAutoBtn();
    view.gestureView.mouseEnabled = !isOn && !this.breaking;
  }

  private onRefined({ data }: Notice<'WARRIOR_FOSTER_RESULT'>): void {
    if (data.warriorId === this.view.warrior.templateId) this.view.ballView.actionRefine(data);
  }

  private onBrokeThrough({ data }: Notice<'WARRIOR_FOSTER_UPGRADE'>): void {
    const { warrior, ballView } = this.view;
    if (data.warriorId !== warrior.templateId) return;
    this.breaking = warrior;
    this.setAuto(false);
    ballView.actionBreachRotate();
  }

  private onSwitchWarrior(warrior: Warrior): void {
    GameData.warriorData.fosterShown = warrior;
    this.openResult();
  }

  private openResult(): void {
    const { breaking } = this;
    this.breaking = null;
    this.setAuto(false);
    if (breaking) WarriorFosterResultCmd.start(breaking);
  }
}
