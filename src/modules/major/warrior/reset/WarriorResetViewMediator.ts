import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { AbstractPopupMediator } from '@/view';
import type { WarriorResetView } from './WarriorResetView';

abstract class ResetMediator extends AbstractPopupMediator<WarriorResetView> {
  protected abstract readonly request: 'warriorReset' | 'warriorAwakenReset';

  override onRegister(): void {
    super.onRegister();
    this.view.resetBtn.on('click', this, this.onReset);
  }

  private onReset(): void {
    this.getService(WarriorService)[this.request](this.view.warrior.templateId);
    this.closeHandler();
  }
}

export class WarriorResetViewMediator extends ResetMediator {
  protected readonly request = 'warriorReset';
}

export class WarriorAwakenResetViewMediator extends ResetMediator {
  protected readonly request = 'warriorAwakenReset';
}
