import { ApparelService } from '@/model/service/common/artifact/ApparelService';
import { AbstractPopupMediator } from '@/view';
import type { ApparelChangeLightView } from './ApparelChangeLightView';

export class ApparelChangeLightViewMediator extends AbstractPopupMediator<ApparelChangeLightView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.leftChangeBtn.on('click', this, () => this.change(1));
    view.rightChangeBtn.on('click', this, () => this.change(2));
  }

  private change(light: number): void {
    const template = this.view.apparel.getTemplate();
    if (template) this.getService(ApparelService).changeApparel(template, light);
  }
}
