import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { TitleService } from '@/model/service/common/profile/TitleService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import type { WarriorTitleBoxView } from './WarriorTitleBoxView';

export class WarriorTitleBoxViewMediator extends AbstractPopupMediator<WarriorTitleBoxView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CLICK', this, this.onClickColor);
    view.on('E_PATH', this, (id: number) => ItemPathCmd.start(id));
    view.useBtn.on('click', this, () => this.getService(TitleService).changeWarriorTitleColor(view.currColor));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_TITLE_ACTIVE', this.onActive);
    this.onNotify('WARRIOR_TITLE_CHANGE', () => this.view.draw());
  }

  private onClickColor(id: number): void {
    const color = this.view.colors.find(({ template }) => template.id === id);
    if (color?.isActivatable()) this.getService(TitleService).activeWarriorTitleColor(id);
    else this.view.onSelect(id);
  }

  private onActive({ data: id }: Notice<'WARRIOR_TITLE_ACTIVE'>): void {
    TipsView.showAlert('啟動成功');
    this.view.onSelect(id);
  }
}
