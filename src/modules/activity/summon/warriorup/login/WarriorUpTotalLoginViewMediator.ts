import type { WarriorUpLoginTemplate } from '@/conf/summon/summon';
import { TipsView } from '@/core/ui';
import { WarriorUpScreenMediator } from '../WarriorUpScreenMediator';
import type { WarriorUpTotalLoginView } from './WarriorUpTotalLoginView';

export class WarriorUpTotalLoginViewMediator extends WarriorUpScreenMediator<WarriorUpTotalLoginView> {
  /** The hand points at the button. */
  private flag = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('CLICK', this, this.onSelected);
    view.receiveBtn.on('click', this, this.onReceive);
    this.onShowGuide();
  }

  override onRemove(): void {
    this.onHideGuide();
    super.onRemove();
  }

  private onSelected(award: WarriorUpLoginTemplate): void {
    this.view.setSelectedAward(award);
    this.onHideGuide();
    this.onShowGuide();
  }

  private onReceive(): void {
    this.onHideGuide();
    if (this.view.selectedAward) this.event.receiveTotalLogin(this.view.selectedAward);
  }

  private onShowGuide(): void {
    const { selectedAward, upType, receiveBtn } = this.view;
    this.flag = !!selectedAward && upType.getLoginState(selectedAward) === 'due';
    if (this.flag) TipsView.showGuideTip(receiveBtn);
  }

  private onHideGuide(): void {
    if (this.flag) TipsView.hideGuideTip();
    this.flag = false;
  }
}
