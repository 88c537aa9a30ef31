import { TipsView } from '@/core/ui';
import { InnFurnitureService } from '@/model/service/common/inn/InnFurnitureService';
import { AbstractPopupMediator } from '@/view';
import type { Dress, InnFurnitureChangeSkinView } from './InnFurnitureChangeSkinView';

export class InnFurnitureChangeSkinViewMediator extends AbstractPopupMediator<InnFurnitureChangeSkinView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('E_USE_SKIN', this, ({ furniture, skin }: Dress) =>
      this.getService(InnFurnitureService).changeFurnitureSkin(furniture.templateId, skin.templateId),
    );
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('INN_SKIN_UPDATE', () => TipsView.showAlert('替換成功'));
    this.onNotify('INN_SKIN_UPDATE_BY_HAND', () => this.removeMediator(this));
    this.onNotify('INN_SKIN_UPDATE_ALL', () => this.removeMediator(this));
  }

  override onRemove(): void {
    this.notify('INN_FURNITURE_SKIN_TO_OLD', this.view.furniture);
    super.onRemove();
  }
}
