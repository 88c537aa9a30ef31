import type { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractPopupMediator } from '@/view';
import type { EquipResultView } from './EquipResultView';

export class EquipResultViewMediator extends AbstractPopupMediator<EquipResultView> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideAchieveTipWhenOpen = true;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_VIEW_CLOSE', () => this.closeHandler());
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('EQUIP_CHAIN_RESULT_CLOSE');
  }

  onSwitchWarrior({ templateId }: Warrior): void {
    if (templateId !== this.view.chain.warriorId) this.closeHandler();
  }
}
