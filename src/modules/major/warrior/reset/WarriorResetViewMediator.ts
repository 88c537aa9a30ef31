import { WarriorGrowthService } from '@/model/service/common/warrior/WarriorGrowthService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorResetView } from './WarriorResetView';

abstract class ResetMediator extends AbstractPopupMediator<WarriorResetView> {
  override onRegister(): void {
    super.onRegister();
    this.view.resetBtn.on('click', this, this.onReset);
  }

  protected abstract reset(warriorId: number): void;

  private onReset(): void {
    const { quote, warrior } = this.view;
    quote.accept(() => {
      this.reset(warrior.templateId);
      this.closeHandler();
    });
  }
}

export class WarriorResetViewMediator extends ResetMediator {
  protected reset(warriorId: number): void {
    this.getService(WarriorService).warriorReset(warriorId);
  }
}

export class WarriorAwakenResetViewMediator extends ResetMediator {
  protected reset(warriorId: number): void {
    this.getService(WarriorGrowthService).warriorAwakenReset(warriorId);
  }
}
