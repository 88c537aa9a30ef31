import { isSettled } from '@/core/mvc';
import type { LuckyWheelFinalAwardCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { LuckyWheelFinalAwardView } from './LuckyWheelFinalAwardView';
import { activityOf, serviceOf } from './wheelOf';

export class LuckyWheelFinalAwardViewMediator extends ActivityScreenMediator<
  LuckyWheelFinalAwardView,
  LuckyWheelFinalAwardCmd
> {
  override closeOtherPopup = false;

  protected override get activity() {
    return activityOf(this.command.context);
  }

  override onRegister(): void {
    this.view.on('E_CHOOSE', this, this.onConfirm);
    super.onRegister();
  }

  private onConfirm(index: number): void {
    const service = serviceOf(this.command.context);
    if (!isSettled(index === service.data.selectIndex)) service.setLuckyWheelFinalAward(index);
    this.removeMediator(this);
  }
}
