import { LocalFormationMediator } from '@/component/formation/LocalFormationMediator';
import { TipsView } from '@/core/ui';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import type { PartnerFormationView } from './PartnerFormationView';

export abstract class PartnerFormationViewMediator<V extends PartnerFormationView> extends LocalFormationMediator<V> {
  override hideRes = true;

  protected abstract readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    this.view.startBtn.on('click', this, this.onSave);
    this.view.takeSaved();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.service.notices.placed, this.onSaved);
  }

  /** Somebody has to stay. */
  override onRemovePos(warrior: Warrior | FightWarrior | null): void {
    const isLast = !!warrior && this.view.tempWarriorList.length === 1;
    if (isLast) TipsView.showAlert('夥伴不能全部下陣');
    super.onRemovePos(isLast ? null : warrior);
  }

  protected onSaved(): void {
    TipsView.showAlert('保存成功');
    this.backToMatch();
  }

  protected onSave(): void {
    this.service.changeFormation(this.view.getWarriorMap());
  }
}
